let last = 0;

/** A strictly increasing timestamp, so that no two versions of the data share one. */
export function changeTime(): number {
  last = Math.max(Date.now(), last + 1);
  return last;
}

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The midnight that begins the day of `time`, or one that many days later. */
export function startOfDay(time: number, days = 0): number {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days).getTime();
}

/** ISO 8601 without milliseconds, the API's time format. */
export const iso = (time: number): string => `${new Date(time).toISOString().slice(0, 19)}Z`;
