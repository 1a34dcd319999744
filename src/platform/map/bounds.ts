import type { Position } from '@/vocabulary/basics';
import { degreesToRadians, isValidPosition } from '@/vocabulary/positions';
import type { EdgePadding } from './types';

/** `east` exceeds 180 when the box crosses the date line. */
export interface Bounds {
  readonly east: number;
  readonly north: number;
  readonly south: number;
  readonly west: number;
}

/** About 200 m: fitting a single spot would otherwise zoom in until nothing is recognisable. */
const MIN_SPAN = 0.002;
/** Where the Mercator projection ends. */
const MAX_LATITUDE = 85;

/** The Mercator projection, scaled like longitudes. */
export const toY = (latitude: number): number =>
  Math.asinh(Math.tan(degreesToRadians(latitude))) / degreesToRadians(1);
export const toLatitude = (y: number): number =>
  Math.atan(Math.sinh(degreesToRadians(y))) / degreesToRadians(1);

/** The same meridian, within 180 degrees of `near`. */
export const wrapLongitude = (longitude: number, near = 0): number =>
  longitude - 360 * Math.round((longitude - near) / 360);

const clampLatitude = (latitude: number) =>
  Math.min(MAX_LATITUDE, Math.max(-MAX_LATITUDE, latitude));

function getSpan(values: readonly number[], minSpan = MIN_SPAN): [min: number, max: number] {
  let min = Infinity;
  let max = -Infinity;
  for (const value of values) {
    if (value < min) min = value;
    if (value > max) max = value;
  }
  const margin = Math.max(0, minSpan - (max - min)) / 2;
  return [min - margin, max + margin];
}

/** A box around the valid positions, across the date line if that is narrower. */
export function getBounds(positions: readonly Position[]): Bounds | undefined {
  const valid = positions.filter(isValidPosition);
  const [first] = valid;
  if (!first) return undefined;
  const [south, north] = getSpan(
    valid.map(({ latitude }) => latitude),
    // Square on the map, which stretches latitudes towards the poles.
    MIN_SPAN * Math.cos(degreesToRadians(first.latitude)),
  );
  let [west, east] = getSpan(valid.map(({ longitude }) => longitude));
  if (east - west > 180) {
    const [from, to] = getSpan(valid.map(({ longitude }) => wrapLongitude(longitude, 180)));
    if (to - from < east - west) [west, east] = [from, to];
  }
  return { east, north: clampLatitude(north), south: clampLatitude(south), west };
}

const MAX_PADDING_RATIO = 0.7;

/** Shrinks the padding on a small map, to leave room for what is fitted. */
export function limitPadding(
  { bottom, left, right, top }: EdgePadding,
  width: number,
  height: number,
): EdgePadding {
  const ratio = Math.max((top + bottom) / height, (left + right) / width);
  const scale = (length: number) =>
    ratio > MAX_PADDING_RATIO ? Math.round((length * MAX_PADDING_RATIO) / ratio) : length;
  return { bottom: scale(bottom), left: scale(left), right: scale(right), top: scale(top) };
}
