import type { Position } from '../world/geometry.ts';

/** Web Mercator metres from the map's top left corner. A real metre is 1.7 of them at Kiel. */
export type Point = readonly [x: number, y: number];
export type Line = readonly Point[];
export type Box = readonly [left: number, top: number, right: number, bottom: number];

// Looking up a global is slow in Jest's sandbox, and these run millions of times.
const { atanh, floor, imul, max, min, sin, sqrt, PI } = Math;

export const WORLD = 40_075_016;
const RADIANS = PI / 180;

export function project({ latitude, longitude }: Position): Point {
  const north = atanh(sin(max(-86, min(86, latitude)) * RADIANS));
  return [(longitude / 360 + 0.5) * WORLD, (0.5 - north / (2 * PI)) * WORLD];
}

export const unproject = ([x, y]: Point): Position => ({
  latitude: Math.atan(Math.sinh((0.5 - y / WORLD) * 2 * PI)) / RADIANS,
  longitude: (x / WORLD - 0.5) * 360,
});

export const gap = (a: Point, b: Point): number => sqrt((a[0] - b[0]) ** 2 + (a[1] - b[1]) ** 2);

export const mix = (a: Point, b: Point, share: number): Point => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

export const grow = ([left, top, right, bottom]: Box, by: number): Box => [
  left - by,
  top - by,
  right + by,
  bottom + by,
];

export const around = ([x, y]: Point, radius: number): Box => grow([x, y, x, y], radius);

export const contains = (box: Box, point: Point, margin = 0): boolean =>
  point[0] > box[0] - margin &&
  point[0] < box[2] + margin &&
  point[1] > box[1] - margin &&
  point[1] < box[3] + margin;

export const overlaps = (a: Box, b: Box): boolean =>
  a[0] < b[2] && a[2] > b[0] && a[1] < b[3] && a[3] > b[1];

export function boxOf(line: Line): Box {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { 0: x, 1: y } of line) {
    left = min(left, x);
    top = min(top, y);
    right = max(right, x);
    bottom = max(bottom, y);
  }
  return [left, top, right, bottom];
}

/** The point at the fraction `share` of the line's segments. */
export function along(line: Line, share: number): Point {
  const at = max(0, min(1, share)) * (line.length - 1);
  const from = line[floor(at)] ?? [0, 0];
  return mix(from, line[Math.ceil(at)] ?? from, at % 1);
}

/** The distance to the nearest point on the line, and that point's `share` for `along`. */
export function nearestOn(line: Line, point: Point): { distance: number; share: number } {
  let nearest = { distance: Infinity, share: 0 };
  line.forEach((from, index) => {
    const to = line[index + 1];
    if (!to) return;
    const dot = (point[0] - from[0]) * (to[0] - from[0]) + (point[1] - from[1]) * (to[1] - from[1]);
    const part = max(0, min(1, dot / gap(from, to) ** 2));
    const distance = gap(point, mix(from, to, part));
    if (distance < nearest.distance)
      nearest = { distance, share: (index + part) / (line.length - 1) };
  });
  return nearest;
}

export function encloses(ring: Line, [x, y]: Point): boolean {
  let inside = false;
  let a = ring.at(-1);
  for (const b of ring) {
    const crosses = a && a[1] > y !== b[1] > y;
    if (a && crosses && x < a[0] + ((y - a[1]) / (b[1] - a[1])) * (b[0] - a[0])) inside = !inside;
    a = b;
  }
  return inside;
}

/** A number in [0, 1) that depends only on the integer parts of the arguments. */
export function hash(a: number, b: number, salt = 0): number {
  let mixed = imul(a, 0x27d4eb2d) ^ imul(b, 0x165667b1) ^ imul(salt, 0x9e3779b1);
  mixed = imul(mixed ^ (mixed >>> 15), 0x85ebca6b);
  mixed = imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

/** Smooth value noise in [-1, 1], with features about one unit wide. */
export function noise(x: number, y: number, salt: number): number {
  const [i, j] = [floor(x), floor(y)];
  const ease = (share: number) => share * share * (3 - 2 * share);
  const [u, v] = [ease(x - i), ease(y - j)];
  const row = (at: number) => hash(i, at, salt) * (1 - u) + hash(i + 1, at, salt) * u;
  return 2 * (row(j) * (1 - v) + row(j + 1) * v) - 1;
}

/** An irregular outline that stays within 1.8 times the radius. */
export const blob = ([x, y]: Point, radius: number, corners = 40): Line =>
  Array.from({ length: corners }, (_, index) => {
    const angle = (index / corners) * 2 * PI;
    const [east, south] = [Math.cos(angle), sin(angle)];
    const reach =
      radius * (1 + 0.55 * noise(east, south, x) + 0.25 * noise(east * 3, south * 3, y));
    return [x + east * reach, y + south * reach];
  });

/**
 * Adds natural-looking detail to the parts of a coarse line that are near the box, down to segments
 * of the given length. The result is the same in either direction, so shared borders stay shared.
 */
export function roughen(line: Line, box: Box, length: number): Line {
  const points = line.slice(0, 1);
  function extend(from: Point, to: Point): void {
    const size = gap(from, to);
    if (size < length || !contains(box, from, size * 1.2)) {
      points.push(to);
      return;
    }
    const [x, y] = mix(from, to, 0.5);
    const aside =
      (hash(x, y) - 0.5) *
      (size > 4000 ? 0.2 : 0.34) *
      Math.sign(to[0] - from[0] || to[1] - from[1]);
    const middle: Point = [x + (to[1] - from[1]) * aside, y - (to[0] - from[0]) * aside];
    extend(from, middle);
    extend(middle, to);
  }
  line.forEach((to, index) => {
    const from = line[index - 1];
    if (from) extend(from, to);
  });
  return points;
}

/** The column and row of every square of the given size that touches the box. */
export function* cellsIn([left, top, right, bottom]: Box, size = 1): Generator<Point> {
  for (let i = floor(left / size); i <= right / size; i++) {
    for (let j = floor(top / size); j <= bottom / size; j++) yield [i, j];
  }
}

export function memoize<Key, Value>(compute: (key: Key) => Value): (key: Key) => Value {
  const values = new Map<Key, Value>();
  return (key) => {
    const value = values.get(key) ?? compute(key);
    values.set(key, value);
    return value;
  };
}
