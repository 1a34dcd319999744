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
