/*
 * Writes numbers as text using the shared units settings, which are read on each call so that a
 * new configuration applies at once. Options override single settings, and formatPercent reuses
 * this with no decimals.
 */
import { isNumber, round } from '@/core/numbers';
import { units } from './currentUnits';
import type { NumberFormat } from './formats';

/**
 * \B keeps a delimiter from following the minus sign: -123456 becomes "-123,456", not "-,123,456".
 */
const THOUSANDS = /\B(?=(?:\d{3})+$)/g;
const TRAILING_ZEROS = /0+$/;

/** Formats with the device's separators. Returns an empty string for non-numbers. */
export function formatNumber(value: unknown, options?: Partial<NumberFormat>): string {
  if (!isNumber(value)) return '';
  const { number } = units;
  const precision = options?.precision ?? number.precision;
  // toFixed alone would turn -0.4 into "-0" at precision 0.
  const digits = round(value, precision).toFixed(precision);
  // For "1234.50" at precision 2 this is 7 - 2 - 1 = 4, the index of the point.
  const end = precision > 0 ? digits.length - precision - 1 : digits.length;
  const whole = digits.slice(0, end);
  const grouped =
    end > 3 ? whole.replace(THOUSANDS, options?.delimiter ?? number.delimiter) : whole;
  const decimals = digits.slice(end + 1);
  const isStripped = options?.strip_insignificant_zeros ?? number.strip_insignificant_zeros;
  const fraction = isStripped ? decimals.replace(TRAILING_ZEROS, '') : decimals;
  return fraction ? grouped + (options?.separator ?? number.separator) + fraction : grouped;
}

/** Takes a percentage (25), not a fraction (0.25). */
export const formatPercent = (value: unknown): string =>
  isNumber(value) ? `${formatNumber(value, { precision: 0 })}%` : '';
