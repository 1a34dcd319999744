import { MINUTE } from '../core/clock.ts';
import { cycle } from '../core/random.ts';
import type { Journey } from './journey.ts';

/** A driver's current activity and working time. Durations are in minutes. */
export interface Shift {
  workState: string;
  /** When the activity began. */
  since: number;
  sinceBreak: number;
  drivenToday: number;
  drivenThisWeek: number;
  onDuty: number;
}

/** The legal limits, in minutes. */
export const LIMITS = { sinceBreak: 270, drivenToday: 540, drivenThisWeek: 56 * 60, onDuty: 780 };

/** How far a driver exceeds a limit before resting. */
const OVERRUN = 60;

const STATES_AT_REST = ['PAUSE', 'AVAILABLE', 'OTHER_WORK', 'FREETIME', 'UNKNOWN', 'WORKING'];

interface Seat {
  index: number;
  unit: { journey: Journey | undefined; stoppedAt: number } | undefined;
  role: string;
}

function workStateOf({ index, unit, role }: Seat): string {
  if (!unit?.journey) return cycle(STATES_AT_REST, index);
  return role === 'DRIVER' ? 'DRIVING' : 'AVAILABLE';
}

/** Some drivers start close to a limit, or just over it. */
export function createShift(seat: Seat): Shift {
  const drivenToday = (seat.index * 67 + 95) % 580;
  return {
    workState: workStateOf(seat),
    since: seat.unit?.stoppedAt ?? 0,
    sinceBreak: Math.min(drivenToday, (seat.index * 41 + 50) % 290),
    drivenToday,
    drivenThisWeek: drivenToday + 9 * 60 * (seat.index % 6),
    onDuty: drivenToday + 60 + (seat.index % 5) * 40,
  };
}

/** The shift after `minutes` more in the current activity. */
export function continueShift(last: Shift, seat: Seat, minutes: number, now: number): Shift {
  const driven = last.workState === 'DRIVING' ? minutes : 0;
  const workState = workStateOf(seat);
  const shift = {
    workState,
    since: workState === last.workState ? Math.min(last.since, now - minutes * MINUTE) : now,
    sinceBreak: last.sinceBreak + driven,
    drivenToday: last.drivenToday + driven,
    drivenThisWeek: last.drivenThisWeek + driven,
    onDuty: last.onDuty + minutes,
  };
  const isOver = (counter: keyof typeof LIMITS) => shift[counter] > LIMITS[counter] + OVERRUN;
  // Vehicles never stop for long, so the counters restart as if the driver had rested.
  if (isOver('drivenToday') || isOver('onDuty')) {
    Object.assign(shift, { sinceBreak: 0, drivenToday: 0, onDuty: 0 });
  }
  if (isOver('sinceBreak')) shift.sinceBreak = 0;
  if (isOver('drivenThisWeek')) shift.drivenThisWeek = shift.drivenToday;
  return shift;
}

/** An ISO 8601 duration such as "PT1H5M", negative when a limit is exceeded. */
export function duration(minutes: number): string {
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : ''}PT${Math.floor(size / 60)}H${size % 60}M`;
}
