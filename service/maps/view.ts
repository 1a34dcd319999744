/*
 * Converts between map metres and the pixels of one tile, and turns lines and colours into SVG
 * markup. A view is fixed to one zoom, x and y; its `path` feeds `stroke` and `fill`.
 */
import { type Box, grow, type Line, type Point, WORLD } from './plane.ts';

export const TILE_SIZE = 256;

export interface View {
  zoom: number;
  /** Map metres per pixel. */
  scale: number;
  /** The area of the tile, extended by a margin in pixels. */
  box(margin: number): Box;
  toPixels(point: Point): Point;
  /** SVG path data. */
  path(lines: readonly Line[]): string;
}

export function createView(zoom: number, x: number, y: number): View {
  // At zoom 3 the world is 8 tiles wide, so a tile covers an eighth of WORLD.
  const size = WORLD / 2 ** zoom;
  const scale = size / TILE_SIZE;
  const box = (margin: number) =>
    grow([x * size, y * size, (x + 1) * size, (y + 1) * size], margin * scale);
  const toPixels = (point: Point): Point => [
    point[0] / scale - x * TILE_SIZE,
    point[1] / scale - y * TILE_SIZE,
  ];
  // `box` multiplies its margin by the scale, so this adds 32 pixels plus 300 map metres on each
  // side.
  const [left, top, right, bottom] = box(32 + 300 / scale);
  const sidesOf = (point: Point) =>
    (point[0] < left ? 1 : point[0] > right ? 2 : 0) |
    (point[1] < top ? 4 : point[1] > bottom ? 8 : 0);

  /** Skips the points that only connect others beyond the same side of the tile. */
  function trace(line: Line): string {
    // Each bit in `sides` marks one side a point lies beyond: 1 left, 2 right, 4 top, 8 bottom.
    let data = '';
    let previous = 0;
    let common = 15;
    line.forEach((point, index) => {
      const [sides, next] = [sidesOf(point), line[index + 1]];
      common &= sides;
      // `previous` belongs to the last point kept, not the last one visited. It starts at 0 and
      // the last point has no `next`, so both ends of a line are always kept.
      if (next && previous & sides & sidesOf(next)) return;
      previous = sides;
      const [across, down] = toPixels(point);
      data += `${data ? 'L' : 'M'}${across.toFixed(1)} ${down.toFixed(1)}`;
    });
    // A bit left in `common` means that the whole line lies beyond one side, so nothing of it is
    // drawn.
    return common ? '' : data;
  }

  return { zoom, scale, box, toPixels, path: (lines) => lines.map(trace).join('') };
}

/**
 * An empty path yields an empty string instead of a useless element.
 */
export const stroke = (path: string, color: string, width: number): string =>
  path &&
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const fill = (path: string, color: string): string =>
  path && `<path d="${path}" fill="${color}"/>`;
