let last = 0;

/** The time of a change. It rises with every call, so any two versions of the data can be told apart. */
export function changeTime(): number {
  last = Math.max(Date.now(), last + 1);
  return last;
}

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** ISO 8601 in whole seconds, as the service writes its times. */
export const iso = (time: number): string => `${new Date(time).toISOString().slice(0, 19)}Z`;
