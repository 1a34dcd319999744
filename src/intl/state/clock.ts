import type { State } from '@/core/types';

const MINUTE = 60_000;

/**
 * The present, to the minute: an input for selectors whose kept result depends on the time. Any
 * change of the store lets them look at the clock again.
 */
export const selectCurrentMinute = (_: State): number => Math.floor(Date.now() / MINUTE) * MINUTE;

/** Midnight where the device is: an input for what reads differently on another day. */
export const selectStartOfToday = (_: State): number => new Date().setHours(0, 0, 0, 0);
