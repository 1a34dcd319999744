import { HOUR, iso, MINUTE } from '../core/clock.ts';
import { unitAt } from './history.ts';
import type { Driver, Unit } from './world.ts';

/** The legal limits. */
export const LIMITS = {
  sinceBreak: 4.5 * HOUR,
  drivenToday: 9 * HOUR,
  drivenThisWeek: 56 * HOUR,
  onDuty: 13 * HOUR,
};
/** A shorter stop is no break, and a shorter break is no daily rest. */
export const BREAK = 45 * MINUTE;
export const REST = 9 * HOUR;
/** The work that comes before a break or a rest. */
export const UNLOADING = 30 * MINUTE;

function getWeekStart(time: number): number {
  const day = new Date(time);
  day.setHours(0, 0, 0, 0);
  return day.setDate(day.getDate() - ((day.getDay() + 6) % 7));
}

/** What the driver of the vehicle is doing, and since when. */
function activityAt(unit: Unit, time: number): { state: string; since: number } {
  const { drive, since } = unitAt(unit, time);
  if (drive) return { state: 'DRIVING', since };
  const next = unit.drives.find(({ startTime }) => startTime > time);
  if (!next) return { state: 'AVAILABLE', since };
  const pause = since + UNLOADING;
  return next.startTime - since < BREAK || time < pause
    ? { state: 'OTHER_WORK', since }
    : { state: 'PAUSE', since: pause };
}

/** Sums up the drives, as a tachograph does: a day begins after a daily rest. In milliseconds. */
export function workingTimesAt(unit: Unit, time: number) {
  const weekStart = getWeekStart(time);
  const driven = { sinceBreak: 0, drivenToday: 0, drivenThisWeek: 0 };
  let dayStart = time;
  let next = time;
  let [isSameDay, isSameStint] = [true, true];
  for (const { startTime, endTime } of unit.drives.toReversed()) {
    if (startTime >= time) continue;
    isSameStint &&= next - endTime < BREAK;
    isSameDay &&= next - endTime < REST;
    if (!isSameDay && endTime < weekStart) break;
    next = startTime;
    const end = Math.min(endTime, time);
    if (isSameStint) driven.sinceBreak += end - startTime;
    if (isSameDay) {
      driven.drivenToday += end - startTime;
      dayStart = startTime;
    }
    driven.drivenThisWeek += Math.max(0, end - Math.max(startTime, weekStart));
  }
  const activity = activityAt(unit, time);
  const workEnd = activity.state === 'PAUSE' ? activity.since : time;
  return { ...driven, activity, dayStart, onDuty: Math.max(0, workEnd - dayStart) };
}

/** An ISO 8601 duration such as "PT1H5M", negative when a limit is exceeded. */
export function duration(milliseconds: number): string {
  const minutes = Math.abs(Math.ceil(milliseconds / MINUTE));
  return `${milliseconds < 0 ? '-' : ''}PT${Math.floor(minutes / 60)}H${minutes % 60}M`;
}

const NOTHING_DRIVEN = { sinceBreak: 0, drivenToday: 0, drivenThisWeek: 0 };

/** The fields of the driver's records that change during the day. */
export function shiftOf({ index, role }: Driver, unit: Unit, now: number) {
  const worked = { ...workingTimesAt(unit, now), ...(role === 'CO_DRIVER' && NOTHING_DRIVEN) };
  const { activity } = worked;
  const isPassenger = role === 'CO_DRIVER' && activity.state === 'DRIVING';
  const left = (limit: keyof typeof LIMITS) =>
    duration(LIMITS[limit] - Math.ceil(worked[limit] / MINUTE) * MINUTE);
  return {
    workState: {
      workState: isPassenger ? 'AVAILABLE' : activity.state,
      workStateEventTime: iso(activity.since),
      workStateEventSource: 'TACHOGRAPH',
      isWorkStateValid: index % 13 !== 7,
      dailyDrivingTime: duration(worked.drivenToday),
      isDailyDrivingTimeValid: index % 10 !== 9,
    },
    remainingTimes: {
      timeToNextBreakPeriod: { duration: left('sinceBreak'), referenceTime: iso(now) },
      // While the driver rests, it is still due at the same time.
      timeToNextRestPeriod: {
        duration: left('onDuty'),
        referenceTime: iso(worked.dayStart + worked.onDuty),
      },
      remainingDailyDrivingTime: { duration: left('drivenToday') },
      remainingWeeklyDrivingTime: { duration: left('drivenThisWeek') },
    },
  };
}
