/*
 * Chooses, ranks and draws the text of a tile: countries, settlements and ways. Each source yields
 * labels with a map position and a rank, drawLabels adds their bounds in pixels, and collisions
 * are settled by rank alone. Positions, ranks and the random choices depend on the map and the
 * zoom level, not on the tile, which is what lets a name continue across a tile edge.
 */
import { escapeMarkup } from '../core/escapeMarkup.ts';
import { countryNames } from './countries.ts';
import { isDry } from './nature.ts';
import { along, type Box, contains, gap, hash, overlaps, type Point } from './plane.ts';
import type { Way } from './roads.ts';
import { settlements } from './settlements.ts';
import { TILE_SIZE, type View } from './view.ts';

interface Label {
  text: string;
  /**
   * A position on the map, not in the tile; view.toPixels converts it.
   */
  point: Point;
  size: number;
  color: string;
  /** Where labels collide, the highest rank wins. */
  rank: number;
  /** Radians. */
  angle?: number;
  /** The background colour of a road number. */
  shield?: string;
}

/** Pixels. Covers every label that reaches into the tile, and every label that could hide those. */
export const LABEL_MARGIN = 290;

/** The least population that is labelled, by zoom level. */
const POPULATIONS = [Infinity, Infinity, Infinity, 7e6, 2e6, 6e5, 2e5, 7e4, 18_000, 6000, 1800];

function placeLabels({ zoom, box }: View): Label[] {
  if (zoom > 15) return [];
  // Infinity in POPULATIONS hides settlements up to zoom 2, apart from nothing else here. Past the
  // end of the list the limit is 0, so from zoom 11 every settlement qualifies.
  const [least, area] = [POPULATIONS[zoom] ?? 0, box(LABEL_MARGIN)];
  return settlements()
    .filter(
      ({ population, town, point }) =>
        (population >= least || (town && zoom >= 8)) && contains(area, point),
    )
    .map(({ name, point, population, town }) => {
      // Counts the limits that the population exceeds. With 100,000 people step is 2, which at
      // zoom 8 gives a size of 10 + 2 * 1.6 = 13.2.
      const step = [8000, 70_000, 1e6].filter((limit) => population > limit).length;
      const size = (zoom < 7 ? 8.5 : zoom < 11 ? 10 : 11.5) + step * (zoom < 7 ? 1 : 1.6);
      return {
        text: name,
        point,
        size,
        color: step || town ? '#474f58' : '#737b82',
        rank: population * (town ? 3 : 1),
      };
    });
}

/**
 * The square root of the area stands for the country's width. A name of six letters needs more
 * than 14 + 6 * 1.5 = 23 pixels.
 */
const countryLabels = ({ zoom, scale }: View): Label[] =>
  (zoom < 2 || zoom > 6 ? [] : countryNames())
    .filter(({ name, area }) => Math.sqrt(area) / scale > 14 + name.length * 1.5)
    .map(({ name, point, area }) => ({
      text: name.toUpperCase(),
      point,
      size: zoom < 4 ? 9 : 11,
      color: '#8a8298',
      rank: area,
    }));

/**
 * These ranks share one scale with the populations and areas of the other labels. Avenues get 600
 * and grid streets 0, in wayLabels.
 */
const SHIELDS = {
  motorway: { minZoom: 8, shield: '#7d9cc7', color: '#fff', rank: 500 },
  primary: { minZoom: 10, shield: '#f6e3a1', color: '#6b5d2e', rank: 400 },
  secondary: { minZoom: 13, shield: '#fff', color: '#737b82', rank: 300 },
};

function wayLabels({ zoom, scale, box }: View, { kind, name: text, line }: Way): Label[] {
  const [start, end] = [along(line, 0), along(line, 1)];
  const pixels = gap(start, end) / scale;
  const isGrid = kind === 'street' || kind === 'lane';
  // A motorway of 800 pixels gets Math.round(800 / 380) = 2 labels, at a quarter and three
  // quarters of its length. A piece of a grid street has one candidate however short it is.
  const count = Math.max(
    isGrid ? 1 : 0,
    Math.round(pixels / (isGrid || kind === 'avenue' ? 300 : 380)),
    pixels > 70 ? 1 : 0,
  );
  const area = box(LABEL_MARGIN);

  return Array.from({ length: count }, (_, index) => (index + 0.5) / count).flatMap(
    (share): Label[] => {
      const point = along(line, share);
      if (!contains(area, point)) return [];
      // Derived from the position, so each tile that sees this label draws the same number. It
      // also breaks ties between ways of one kind.
      const luck = hash(...point);
      if (kind !== 'avenue' && !isGrid) {
        const { minZoom, rank, ...colors } = SHIELDS[kind];
        return zoom < minZoom ? [] : [{ text, point, size: 9, rank: rank + luck, ...colors }];
      }
      // Grid streets come block by block, so only some of the pieces are named.
      const chance = isGrid
        ? zoom < 16
          ? 0
          : zoom === 16
            ? 0.3
            : zoom === 17
              ? 0.55
              : 1
        : Number(zoom >= 14);
      if (luck >= chance) return [];
      const ahead = along(line, share + 0.001);
      // Math.atan stays within a quarter turn either way, so names never stand upside down,
      // whichever way the line runs.
      const angle = Math.atan((ahead[1] - point[1]) / (ahead[0] - point[0]));
      return [
        {
          text,
          point,
          size: zoom < 17 ? 10 : 11.5,
          color: '#666e76',
          angle,
          rank: (isGrid ? 0 : 600) + luck,
        },
      ];
    },
  );
}

/**
 * An estimate from the number of characters, as no font is measured here. Four letters at size 10
 * count as 4 * 10 * 0.58 + 8 = 31.2 pixels.
 */
const widthOf = ({ text, size }: Label): number => text.length * size * 0.58 + 8;

function boundsOf(view: View, label: Label): Box {
  const [x, y] = view.toPixels(label.point);
  // The angle lies within a quarter turn, so only the sine can be negative. Without Math.abs, a
  // label that slopes upwards would get bounds that are too small.
  const [cos, sin] = [Math.cos(label.angle ?? 0), Math.abs(Math.sin(label.angle ?? 0))];
  const [long, short] = [widthOf(label) / 2, label.size * 0.9];
  const [across, down] = [long * cos + short * sin, long * sin + short * cos];
  return [x - across, y - down, x + across, y + down];
}

function drawLabel(view: View, label: Label): string {
  const { text, point, size, color, angle = 0, shield } = label;
  const width = widthOf(label);
  const plate = shield
    ? `<rect x="${-width / 2}" y="-7" width="${width}" height="14" rx="3" fill="${shield}" stroke="#0002" stroke-width=".6"/>`
    : '';
  const halo = shield
    ? ''
    : 'stroke="#fffd" stroke-width="2.6" stroke-linejoin="round" paint-order="stroke"';
  // The point turns into "x,y" when inserted. The test of tile edges reads the position and the
  // text back out of this markup.
  return `<g transform="translate(${view.toPixels(point)}) rotate(${(angle * 180) / Math.PI})">${plate}
    <text y="${size * 0.35}" font-size="${size}" text-anchor="middle" fill="${color}" ${halo}>${escapeMarkup(text)}</text></g>`;
}

/**
 * A label yields to any that outranks it, even to one that is itself hidden. That keeps the
 * decision local, so neighbouring tiles agree on it.
 */
export function drawLabels(view: View, ways: readonly Way[]): string {
  const labels = [
    ...countryLabels(view),
    ...placeLabels(view),
    ...ways.flatMap((way) => wayLabels(view, way)),
  ].map((label) => ({ ...label, bounds: boundsOf(view, label) }));
  // Collisions are checked against the full list, since a label outside the tile may hide one
  // inside. Equal ranks do not hide each other. Labels ranked 400 or lower, such as those of grid
  // streets, must also lie on dry ground, because water covers what they name.
  return labels
    .filter(({ bounds }) => overlaps(bounds, [-12, -12, TILE_SIZE + 12, TILE_SIZE + 12]))
    .filter(
      ({ bounds, rank }) =>
        !labels.some((other) => other.rank > rank && overlaps(other.bounds, bounds)),
    )
    .filter(({ rank, point }) => rank > SHIELDS.primary.rank || isDry(point))
    .map((label) => drawLabel(view, label))
    .join('');
}
