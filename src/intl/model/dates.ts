import { sanitizeLastModified } from '@/core/times';

/** A point in time: ISO 8601 text, milliseconds since 1970 as number or text, or a date. */
export type DateValue = string | number | Date | null | undefined;

/** Milliseconds since 1970; not-a-number for a value that is no point in time. */
export const getTimeInMs = (value: DateValue): number =>
  value instanceof Date ? value.getTime() : sanitizeLastModified(value, Number.NaN);

export const getTimeInS = (value: DateValue): number => getTimeInMs(value) / 1000;

export const isValidDate = (value: DateValue): boolean => !Number.isNaN(getTimeInMs(value));

const isSameDay = (a: Date, b: Date): boolean =>
  a.getDate() === b.getDate() &&
  a.getMonth() === b.getMonth() &&
  a.getFullYear() === b.getFullYear();

export const isToday = (value: DateValue): boolean =>
  isSameDay(new Date(getTimeInMs(value)), new Date());

export function isYesterday(value: DateValue): boolean {
  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  return isSameDay(new Date(getTimeInMs(value)), yesterday);
}

export const isCurrentYear = (value: DateValue): boolean =>
  new Date(getTimeInMs(value)).getFullYear() === new Date().getFullYear();

/** The local day as "7 3 2026": lists start a new day header where it changes. */
export function getDayMonthYear(value: DateValue): string {
  const date = new Date(getTimeInMs(value));
  return `${date.getDate()} ${date.getMonth() + 1} ${date.getFullYear()}`;
}
