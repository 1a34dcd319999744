import { sanitizeLastModified } from '@/core/times';

/** An ISO 8601 string, epoch milliseconds (as a number or string) or a `Date`. */
export type DateValue = string | number | Date | null | undefined;

/** Epoch milliseconds, or `NaN` for an invalid value. */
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

/** The local day as "7 3 2026", used to group list items under day headers. */
export function getDayMonthYear(value: DateValue): string {
  const date = new Date(getTimeInMs(value));
  return `${date.getDate()} ${date.getMonth() + 1} ${date.getFullYear()}`;
}
