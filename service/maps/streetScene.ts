/*
 * Builds a street-level view as a flat list of coloured polygons. The camera is put on the nearest
 * way, and streets, buildings and trees around it are converted from map metres to real metres
 * with the camera at the origin. There is no depth test: what comes later in the list is meant to
 * cover what came before, so the order of faces matters within a building as well as across the
 * scene.
 */
import { cycle } from '../core/random.ts';
import type { Position } from '../world/geometry.ts';
import { buildingsOf, gridIn } from './grid.ts';
import {
  along,
  around,
  cellsIn,
  encloses,
  gap,
  hash,
  type Line,
  mix,
  nearestOn,
  type Point,
  project,
} from './plane.ts';
import { nearestWay, waysIn } from './search.ts';

/** Metres east of, south of and above the ground under the camera. */
type Corner = readonly [x: number, y: number, height: number];
type Face = readonly [color: string, ...corners: Corner[]];

/** How far the camera sees, in map metres. */
const RANGE = 420;
const ORIGIN: Point = [0, 0];
const WALLS = ['#b5654a', '#e9dfc9', '#a85a44', '#f1ede4', '#d9c08f', '#c9d1d3'];
const LEAVES = ['#5c8f4c', '#6b9d55', '#4f8248'];
const STOREYS = { centre: 4, homes: 2, industry: 2, park: 0, field: 0 };

const flat = (color: string, ring: Line): Face => [
  color,
  ...ring.map(([x, y]): Corner => [x, y, 0]),
];

/** A band along a segment. */
function band(color: string, a: Point, b: Point, width: number): Face {
  // Half the width, at a right angle to the segment: from (0, 0) to (10, 0) with width 4 this is
  // (0, -2). The ends must differ, because their distance is a divisor.
  const [x, y] = [((b[1] - a[1]) * width) / 2 / gap(a, b), ((a[0] - b[0]) * width) / 2 / gap(a, b)];
  return flat(color, [
    [a[0] + x, a[1] + y],
    [b[0] + x, b[1] + y],
    [b[0] - x, b[1] - y],
    [a[0] - x, a[1] - y],
  ]);
}

function building(ring: Line, storeys: number, isPitched: boolean, seed: number): Face[] {
  // Two storeys give walls of 6.6 m and a roof that peaks at 11.1 m.
  const height = storeys * 3 + 0.6;
  // On a ring of four corners, 2/3 of the way along is the third corner, so this is the middle of
  // the diagonal.
  const centre = mix(along(ring, 0), along(ring, 2 / 3), 0.5);
  // Keeps the sides that face the camera, provided that the ring runs clockwise on the map. South
  // of the camera, the near side from (-5, 10) to (5, 10) gives -50 < 50 and stays; the far side
  // from (5, 20) to (-5, 20) gives 100 < -100 and goes.
  const sides = ring
    .map((a, index) => [a, cycle(ring, index + 1), index] as const)
    .filter(([a, b]) => a[0] * b[1] < a[1] * b[0]);
  const roofs = sides.map(
    ([a, b, index]): Face => [
      index % 2 ? '#6d4038' : '#824b40',
      [...a, height],
      [...b, height],
      [...centre, height + 4.5],
    ],
  );
  const walls = sides.flatMap(([a, b, index]) => {
    // `from` and `to` are fractions of the side's length, `low` and `high` are metres above the
    // ground.
    const panel = (color: string, from: number, to: number, low: number, high: number): Face => {
      const [start, end] = [mix(a, b, from), mix(a, b, to)];
      return [color, [...start, low], [...end, low], [...end, high], [...start, high]];
    };
    // At least two, since the door takes the second bay. A side of 10 m has three.
    const bays = Math.max(2, Math.round(gap(a, b) / 3.2));
    // `cellsIn` includes its upper limits, hence the -1 on both.
    const windows = [...cellsIn([0, 0, bays - 1, storeys - 1])].flatMap(([bay, storey]) => {
      const isDoor = storey === 0 && bay === 1;
      const [low, high] = [isDoor ? 0 : storey * 3 + 1.1, storey * 3 + 2.6];
      // The light frame comes first, and the smaller pane or door then covers its middle.
      return [
        panel('#fbfaf6', (bay + 0.26) / bays, (bay + 0.74) / bays, low, high),
        panel(
          isDoor ? '#3f5148' : '#62798c',
          (bay + 0.3) / bays,
          (bay + 0.7) / bays,
          low + 0.1,
          high - 0.1,
        ),
      ];
    });
    // The tint on odd sides comes last so that it darkens the windows too, which sets adjoining
    // walls apart. Windows are left out from 140 m on.
    return [
      panel(cycle(WALLS, seed), 0, 1, 0, height),
      panel('#0003', 0, 1, 0, 0.5),
      panel('#0004', 0, 1, height - 0.3, height),
      ...(gap(centre, ORIGIN) < 140 ? windows : []),
      ...(index % 2 ? [panel('#10203022', 0, 1, 0, height)] : []),
    ];
  });
  return isPitched ? [...roofs, ...walls] : walls;
}

/** A flat tree that faces the camera. */
function tree(point: Point, seed: number): Face[] {
  const [distance, size] = [gap(point, ORIGIN), 1.8 + (seed % 7) * 0.2];
  // Steps sideways at a right angle to the line of sight: for a tree at (0, 20), an `aside` of 1
  // leads to (-1, 20).
  const at = (aside: number, height: number): Corner => [
    point[0] - (point[1] * aside) / distance,
    point[1] + (point[0] * aside) / distance,
    height,
  ];
  const crown = (color: string, aside: number, height: number, radius: number): Face => [
    color,
    ...Array.from({ length: 21 }, (_, step) =>
      at(aside + Math.cos(step * 0.3) * radius, height + Math.sin(step * 0.3) * radius),
    ),
  ];
  return [
    ['#6b5340', at(-0.2, 0), at(0.2, 0), at(0.12, 4), at(-0.12, 4)],
    crown(cycle(LEAVES, seed), -size * 0.45, 2.2 + size, size * 0.75),
    crown(cycle(LEAVES, seed + 1), size * 0.45, 2.3 + size, size * 0.75),
    crown(cycle(LEAVES, seed + 2), 0, 2.6 + size * 1.4, size * 0.85),
  ];
}

/** The map's streets and buildings as seen from the nearest street, from back to front. */
export function streetScene(position: Position): Face[] {
  const wanted = project(position);
  const nearest = nearestWay(wanted, waysIn(around(wanted, 1200)));
  const camera = nearest ? along(nearest.way.line, nearest.share) : wanted;
  // Mercator stretches lengths by the inverse of this cosine, so at 60° a map metre is half a real
  // one.
  const scale = Math.cos((position.latitude * Math.PI) / 180);
  const local = ([x, y]: Point): Point => [(x - camera[0]) * scale, (y - camera[1]) * scale];
  const area = around(camera, RANGE);
  const ways = waysIn(area);
  const { blocks } = gridIn(area);

  // `slice(1)` shifts the indexes, so `index` in the full line is the segment's start. Widths are
  // in map metres before scaling.
  const segments = ways
    .flatMap(({ line, houses }) =>
      line.slice(1).map((to, index) => ({
        a: local(cycle(line, index)),
        b: local(to),
        width: (houses ? 12 : 22) * scale,
      })),
    )
    .filter(({ a, b }) => nearestOn([a, b], ORIGIN).distance < RANGE * 2);
  // One dash for about every 9 m, filling the middle 40% of its share: 90 m get ten dashes of 3.6
  // m. Segments under 4.5 m get none.
  const markings = segments.flatMap(({ a, b }) => {
    const count = Math.round(gap(a, b) / 9);
    return Array.from(
      { length: count },
      (_, step) => [mix(a, b, (step + 0.3) / count), mix(a, b, (step + 0.7) / count)] as const,
    )
      .filter(([start]) => gap(start, ORIGIN) < 120)
      .map(([start, end]) => band('#e9e9e4', start, end, 0.14));
  });

  // Rings stay in map metres here, because the trees are tested against them before conversion.
  const houses = blocks.flatMap((block) =>
    buildingsOf(
      block,
      ways.filter(({ kind }) => kind !== 'street' && kind !== 'lane'),
    ).map((ring) => ({ ring, use: block.use })),
  );
  const buildings = houses.map(({ ring, use }) => {
    // Seeded by the map position rather than the local one, so a house keeps its colour and height
    // when the camera moves.
    const seed = Math.floor(hash(...along(ring, 0)) * 1000);
    const storeys = STOREYS[use] - (seed % 5 < 2 ? 1 : 0);
    return {
      point: mix(along(ring, 0), along(ring, 2 / 3), 0.5),
      faces: building(ring.map(local), storeys, use !== 'industry', seed),
    };
  });
  // Each square of 26 map metres has a 30% chance of a tree. The salts differ so that the chance
  // and the two offsets are independent.
  const trees = [...cellsIn(area, 26)]
    .filter(([i, j]) => hash(i, j, 30) < 0.3)
    .map(([i, j]): Point => [(i + hash(i, j, 31)) * 26, (j + hash(i, j, 32)) * 26])
    .filter(
      (point) =>
        !houses.some(({ ring }) => encloses(ring, point)) &&
        ways.every(({ line }) => nearestOn(line, point).distance > 14),
    )
    .map((point) => ({ point, faces: tree(local(point), Math.floor(hash(...point) * 1000)) }));

  // Each wider, paler band has to precede all the road surfaces, or it would cut across other
  // streets at junctions. Sorting uses `point` in map metres, as `camera` is, while the faces are
  // already local.
  return [
    ...blocks
      .filter(({ use }) => use === 'centre' || use === 'industry')
      .map(({ outline }) => flat('#b9b6ac', outline.map(local))),
    ...segments.map(({ a, b, width }) => band('#cbc8c0', a, b, width + 4)),
    ...segments.map(({ a, b, width }) => band('#6f7378', a, b, width)),
    ...markings,
    ...[...buildings, ...trees]
      .filter(({ point }) => gap(point, camera) < RANGE)
      .sort((a, b) => gap(b.point, camera) - gap(a.point, camera))
      .flatMap(({ faces }) => faces),
  ];
}
