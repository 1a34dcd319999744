import {
  along,
  around,
  type Box,
  boxOf,
  cellsIn,
  contains,
  encloses,
  gap,
  grow,
  hash,
  type Line,
  mix,
  nearestOn,
  noise,
  overlaps,
  type Point,
} from './plane.ts';
import { createWay, fleetStreets, type Way } from './roads.ts';
import { outlineOf, settlementAt, settlements, settlementsIn } from './settlements.ts';
import { streetName } from './streetNames.ts';

/*
 * One warped grid covers the world. In a settlement its cells are blocks and its edges streets;
 * outside, its cells are fields and only a few edges remain, as lanes. Everything is derived from
 * column and row, so tiles and the geocoder agree without storing anything.
 */
const BLOCK = 230;
/** A street keeps its name for this many blocks, and lanes are this far apart. */
const RUN = 8;
const HOUSES_PER_BLOCK = 12;

const warp = (x: number, y: number, salt: number): number =>
  2600 * noise(x / 14_000, y / 14_000, salt) +
  300 * noise(x / 2300, y / 2300, salt + 1) +
  35 * noise(x / 600, y / 600, salt + 2);

function corner(i: number, j: number): Point {
  const [x, y] = [i * BLOCK, j * BLOCK];
  return [x + warp(x, y, 10), y + warp(x, y, 20)];
}

/** The approximate inverse of `corner`. */
function cellAt(point: Point): Point {
  let [i, j] = [point[0] / BLOCK, point[1] / BLOCK];
  for (let step = 0; step < 16; step++) {
    const [x, y] = corner(i, j);
    i += (0.7 * (point[0] - x)) / BLOCK;
    j += (0.7 * (point[1] - y)) / BLOCK;
  }
  return [i, j];
}

/** The range of columns and rows that covers the box. */
function cellRange([left, top, right, bottom]: Box): Box {
  const samples = [...cellsIn([0, 0, 4, 4])].map(([u, v]) =>
    cellAt([left + ((right - left) * u) / 4, top + ((bottom - top) * v) / 4]),
  );
  return grow(boxOf(samples), 2 + (right - left) / 4000);
}

export interface Block {
  use: 'centre' | 'homes' | 'industry' | 'park' | 'field';
  cell: Point;
  outline: readonly [Point, Point, Point, Point];
}

export function gridIn(box: Box): { blocks: Block[]; streets: Way[] } {
  const near = settlementsIn(grow(box, 4 * BLOCK));
  const avenues = fleetStreets.filter((way) => overlaps(way.box, grow(box, 4 * BLOCK)));
  const fallback = settlementAt([box[0], box[1]], near.length ? near : settlements());

  function landUse(i: number, j: number): Block['use'] {
    const point = corner(i + 0.5, j + 0.5);
    const home = near.find(
      (it) => gap(it.point, point) < it.radius * 1.8 && encloses(outlineOf(it), point),
    );
    const isOnAvenue = () =>
      avenues.some(
        (way) =>
          contains(way.box, point, BLOCK) && nearestOn(way.line, point).distance < BLOCK * 0.8,
      );
    if (!home && !isOnAvenue()) return 'field';
    if (hash(i, j, 1) < 0.025 || noise(i / 3, j / 3, 2) > 0.78) return 'park';
    if (home && gap(home.point, point) < (home.radius - 700) * 0.4) return 'centre';
    return noise(i / 5, j / 5, 3) > 0.55 ? 'industry' : 'homes';
  }

  const blocks: Block[] = [];
  const streets: Way[] = [];
  for (const [i, j] of cellsIn(cellRange(box))) {
    const start = corner(i, j);
    if (!contains(box, start, 2 * BLOCK)) continue;
    const use = landUse(i, j);
    const outline = [start, corner(i + 1, j), corner(i + 1, j + 1), corner(i, j + 1)] as const;
    blocks.push({ use, cell: [i, j], outline });

    // The block's top edge, then its left edge.
    for (const [axis, track, step, end, neighbour] of [
      [0, j, i, outline[1], landUse(i, j - 1)],
      [1, i, j, outline[3], landUse(i - 1, j)],
    ] as const) {
      const run = Math.floor(step / RUN);
      const isLane = track % RUN === 0 && hash(track, run, 4 + axis) < 0.66;
      const sides = [use, neighbour].filter((it) => it !== 'field' && it !== 'park').length;
      if (!isLane && hash(track, step, 6 + axis) >= (sides ? 0.48 + sides * 0.19 : 0)) continue;
      const { country } = near.length ? settlementAt(start, near) : fallback;
      const first = 1 + (step - run * RUN) * HOUSES_PER_BLOCK;
      streets.push(
        createWay({
          kind: isLane ? 'lane' : 'street',
          name: streetName(country, Math.floor(hash(track, run, 8 + axis) * 1e6)),
          line: [start, end],
          houses: [first, first + HOUSES_PER_BLOCK - 1],
        }),
      );
    }
  }
  return { blocks, streets };
}

/** Lots per side, and the least and greatest share of its lot that a building covers. */
const LOTS = { centre: [4, 0.86, 1], homes: [5, 0.42, 0.72], industry: [2, 0.55, 0.9] } as const;

/** The buildings along the block's sides, except for those that would stand on one of the roads. */
export function buildingsOf(
  { use, cell: [i, j], outline: [a, b, c, d] }: Block,
  roads: readonly Way[],
): Line[] {
  if (use === 'field' || use === 'park') return [];
  const [count, least, most] = LOTS[use];
  const inset = (lot: number) => 0.075 + (0.85 * lot) / count;
  const at = (u: number, v: number) => mix(mix(a, b, inset(u)), mix(d, c, inset(u)), inset(v));
  const crossing = roads.filter(({ box }) => overlaps(box, around(a, 2 * BLOCK)));

  return [...cellsIn([0, 0, count - 1, count - 1])].flatMap(([u, v]) => {
    const random = (salt: number) => hash(i * count + u, j * count + v, salt);
    if ((u % (count - 1) && v % (count - 1)) || random(1) < 0.08) return [];
    const half = (salt: number) => (least + (most - least) * random(salt)) / 2;
    const [x, y, width, depth] = [u + 0.5, v + 0.5, half(2), half(3)];
    const walls = [
      at(x - width, y - depth),
      at(x + width, y - depth),
      at(x + width, y + depth),
      at(x - width, y + depth),
    ];
    const clearance = 14 + gap(at(x, y), along(walls, 0));
    return crossing.some(({ line }) => nearestOn(line, at(x, y)).distance < clearance)
      ? []
      : [walls];
  });
}
