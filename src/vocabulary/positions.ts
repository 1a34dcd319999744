import { isNumber } from '@/core/numbers';
import type { Position } from './basics';

export const isValidLatitude = (value: unknown): value is number =>
  isNumber(value) && Math.abs(value) <= 90;
export const isValidLongitude = (value: unknown): value is number =>
  isNumber(value) && Math.abs(value) <= 180;

/** Check this before passing a position to the map: native maps crash on invalid coordinates. */
export const isValidPosition = (
  position: Partial<Position> | null | undefined,
): position is Position =>
  isValidLatitude(position?.latitude) && isValidLongitude(position?.longitude);

/** Empty for an invalid position. */
export const getPositionString = (
  position: Partial<Position> | null | undefined,
  separator = ', ',
): string =>
  isValidPosition(position) ? `${position.latitude}${separator}${position.longitude}` : '';

const EARTH_DIAMETER = 12_742_000;

export const degreesToRadians = (degrees: number): number => (degrees * Math.PI) / 180;

/** The great-circle distance in metres; 0 unless both positions are valid. */
export function getDistanceBetweenPositions(
  from: Partial<Position> | null | undefined,
  to: Partial<Position> | null | undefined,
): number {
  if (!isValidPosition(from) || !isValidPosition(to)) return 0;
  const haversine = (degrees: number) => Math.sin(degreesToRadians(degrees) / 2) ** 2;
  const a =
    haversine(to.latitude - from.latitude) +
    Math.cos(degreesToRadians(from.latitude)) *
      Math.cos(degreesToRadians(to.latitude)) *
      haversine(to.longitude - from.longitude);
  return EARTH_DIAMETER * Math.asin(Math.sqrt(Math.min(1, a)));
}
