import { isNumber } from '@/core/numbers';
import type { Position } from './basics';

export const isValidLatitude = (value: unknown): value is number =>
  isNumber(value) && Math.abs(value) <= 90;
export const isValidLongitude = (value: unknown): value is number =>
  isNumber(value) && Math.abs(value) <= 180;

/** A position that can be drawn: a native map crashes on any other. */
export const isValidPosition = (
  position: Partial<Position> | null | undefined,
): position is Position =>
  isValidLatitude(position?.latitude) && isValidLongitude(position?.longitude);
