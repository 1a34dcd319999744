/** A finite number. */
export const isNumber = (value: unknown): value is number => Number.isFinite(value);

export const isInteger = (value: unknown): value is number => Number.isInteger(value);

export const isPositiveNumber = (value: unknown): value is number => isNumber(value) && value >= 0;

/** A finite, non-zero number. */
export const isValidNumber = (value: unknown): value is number => isNumber(value) && value !== 0;

/** Rounds to `digits` decimals, halves towards positive infinity. Non-numbers pass through. */
export function round<Value>(value: Value, digits = 2): Value | number {
  if (!isNumber(value)) return value;
  const factor = 10 ** digits;
  return Math.round(value * factor) / factor;
}

export function roundPercent(value: unknown, digits = 2): number {
  const rounded = round(value, digits);
  return isNumber(rounded) ? Math.min(100, Math.max(0, rounded)) : 0;
}

export interface Dms {
  deg: number;
  min: number;
  sec: number;
}

/** Converts to degrees, minutes and seconds (two decimals). The sign is dropped. */
export function convert2Dms(degrees: unknown): Dms | Record<string, never> {
  if (!isNumber(degrees)) return {};
  const value = Math.abs(degrees);
  const minutes = (value % 1) * 60;
  return {
    deg: Math.trunc(value),
    min: Math.trunc(minutes),
    sec: Math.trunc((minutes % 1) * 6000) / 100,
  };
}
