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

/** ISO 8601 without milliseconds, the API's time format. */
export const iso = (time: number): string => `${new Date(time).toISOString().slice(0, 19)}Z`;
