import { isValidNumber } from './numbers';

const MILLISECONDS = /^[+-]?\d+$/;
const ISO_8601 =
  /^\d{4}-\d\d-\d\d(?:[T ]\d\d:\d\d(?::\d\d(?:\.\d+)?)?(?:Z|[+-]\d\d(?::?\d\d)?)?)?$/;

function parseTime(value: unknown): number {
  if (Number.isInteger(value) && isValidNumber(value)) return value;
  if (typeof value !== 'string') return Number.NaN;
  if (MILLISECONDS.test(value)) return Number(value);
  if (!ISO_8601.test(value)) return Number.NaN;
  // A date alone is the device's midnight, as a date-time without a zone is the device's time.
  return Date.parse(value.length === 10 ? `${value}T00:00:00` : value);
}

/** An ISO 8601 text or a count of milliseconds since the epoch. */
export const isValidISO8601 = (value: unknown): boolean => !Number.isNaN(parseTime(value));

/** Modification times come as ISO 8601 texts or as milliseconds; the app keeps milliseconds. */
export function sanitizeLastModified<Fallback = null>(
  value: unknown,
  fallback: Fallback = null as Fallback,
): number | Fallback {
  const time = parseTime(value);
  return isValidNumber(time) ? time : fallback;
}
