import type { State } from '@/core/types';

const MINUTE = 60_000;

/**
 * The current time, to the minute. An input for memoised selectors that depend on the time; it is
 * re-read on every change of the store.
 */
export const selectCurrentMinute = (_: State): number => Math.floor(Date.now() / MINUTE) * MINUTE;

/** Local midnight. An input for memoised selectors that depend on the date. */
export const selectStartOfToday = (_: State): number => new Date().setHours(0, 0, 0, 0);
