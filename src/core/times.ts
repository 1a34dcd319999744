import { isValidNumber } from './numbers';

const MILLISECONDS = /^[+-]?\d+$/;
const ISO_8601 =
  /^\d{4}-\d\d-\d\d(?:[T ]\d\d:\d\d(?::\d\d(?:\.\d+)?)?(?:Z|[+-]\d\d(?::?\d\d)?)?)?$/;

/** The limit of what a `Date` can hold. */
const MAX_TIME = 8.64e15;

const checkRange = (time: number): number => (Math.abs(time) <= MAX_TIME ? time : Number.NaN);

function parseTime(value: unknown): number {
  if (Number.isInteger(value) && isValidNumber(value)) return checkRange(value);
  if (typeof value !== 'string') return Number.NaN;
  if (MILLISECONDS.test(value)) return checkRange(Number(value));
  if (!ISO_8601.test(value)) return Number.NaN;
  // Parse a bare date as local midnight, consistent with date-times that have no zone.
  return Date.parse(value.length === 10 ? `${value}T00:00:00` : value);
}

/** Accepts an ISO 8601 string or epoch milliseconds. */
export const isValidISO8601 = (value: unknown): boolean => !Number.isNaN(parseTime(value));

/** Normalises a modification time (ISO 8601 or epoch milliseconds) to milliseconds. */
export function sanitizeLastModified(value: unknown, fallback: number): number;
export function sanitizeLastModified(value: unknown): number | null;
export function sanitizeLastModified(value: unknown, fallback: number | null = null) {
  const time = parseTime(value);
  return isValidNumber(time) ? time : fallback;
}
