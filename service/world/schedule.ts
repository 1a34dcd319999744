import { DAY, HOUR, MINUTE } from '../core/clock.ts';
import { cycle } from '../core/random.ts';
import { durationBetween, planJourney } from './journey.ts';
import type { Stop } from './region.ts';
import { BREAK, LIMITS, REST, UNLOADING, workingTimesAt } from './shifts.ts';
import type { Drive, Habits, Site, Unit } from './world.ts';

/** Some drivers skip their breaks, and some work for too long. */
const HABITS: readonly Habits[] = [
  { sinceBreak: 1, drivenToday: 0.83, onDuty: 1, stops: 1 },
  { sinceBreak: 2, drivenToday: 0.94, onDuty: 1, stops: 1 },
  { sinceBreak: 1, drivenToday: 0.95, onDuty: 1.1, stops: 2.4 },
  { sinceBreak: 1, drivenToday: 1.06, onDuty: 1, stops: 1 },
  { sinceBreak: 1, drivenToday: 0.98, onDuty: 1, stops: 1 },
];

export function addDrive({ drives, home }: Unit, to: Stop, startTime: number): Drive {
  const last = drives.at(-1);
  const drive: Drive = {
    ...planJourney<Stop>(last?.to ?? home, to, startTime),
    number: last ? last.number + 1 : 1,
    mileage: last ? last.mileage + last.length : 0,
  };
  drives.push(drive);
  return drive;
}

/** Plans the vehicle's next drive, and with it the length of its stop. */
export function planNextDrive(unit: Unit, sites: readonly Site[]): Drive | undefined {
  const { drives, habits, oddity, random } = unit;
  const last = drives.at(-1);
  if (!last || oddity === 'onCall') return undefined;
  const { endTime, to: here } = last;
  const pick = () => {
    const site = random.pick(sites);
    return site === here ? cycle(sites, sites.indexOf(site) + 1) : site;
  };
  // Cars, and most vehicles of a large fleet.
  if (!habits) return addDrive(unit, pick(), endTime + random.between(1, 2) * HOUR);

  const loading = random.between(6, 18) * MINUTE;
  const options = Array.from({ length: 8 }, pick)
    .map((site) => ({ site, duration: durationBetween(here, site) }))
    .sort((a, b) => b.duration - a.duration);
  /** The longest drive that ends in time. */
  const findDrive = (time: number) => options.find(({ duration }) => duration <= time)?.site;
  const worked = workingTimesAt(unit, endTime);
  const left = (limit: 'sinceBreak' | 'drivenToday' | 'onDuty') =>
    LIMITS[limit] * habits[limit] - worked[limit];
  const stop = loading * habits.stops;
  const leftToday = Math.min(left('drivenToday'), left('onDuty') - stop);

  const next = findDrive(Math.min(leftToday, left('sinceBreak')));
  if (next) return addDrive(unit, next, endTime + stop);
  const afterBreak = findDrive(leftToday);
  if (afterBreak)
    return addDrive(unit, afterBreak, endTime + UNLOADING + BREAK * habits.stops + loading / 2);
  // A day begins at the same time as the one before it.
  return addDrive(unit, pick(), Math.max(worked.dayStart + DAY, endTime + REST + loading));
}

/** Whether it drives by itself or can be sent somewhere. */
export const isMobile = ({ kind, oddity }: Unit): boolean =>
  kind.objectClass === 'VEHICLE' && oddity !== 'inactive' && oddity !== 'noPosition';

/** Only this many units get a history and drivers who rest, because it takes time and memory. */
const UNITS_WITH_HISTORY = 270;

export const hasHistory = (unit: Unit): boolean =>
  unit.index < UNITS_WITH_HISTORY && isMobile(unit);

const HISTORY = 8 * DAY;

/** Lets the vehicles drive until `now`. */
export function createHistories(units: readonly Unit[], sites: readonly Site[], now: number): void {
  const crews = units.filter(
    (unit) => unit.driverId && hasHistory(unit) && unit.oddity !== 'onCall',
  );
  for (const [index, unit] of crews.entries()) {
    // Their days begin one after the other, at any hour. Vehicle 1001 now stands during a break.
    const dayStart = (0.78 + index / crews.length) % 1;
    unit.habits = cycle(HABITS, index);
    addDrive(unit, unit.random.pick(sites), now - HISTORY + dayStart * DAY);
  }
  for (const unit of units) {
    const { drives, home, oddity, random } = unit;
    if (!isMobile(unit) || oddity === 'onCall') {
      addDrive(unit, home, now - random.between(4, 9) * (oddity === 'inactive' ? 4 * DAY : HOUR));
      continue;
    }
    const age = hasHistory(unit) ? HISTORY : 4 * HOUR;
    if (!drives.length) addDrive(unit, random.pick(sites), now - age * random.between(0.8, 1));
    while ((drives.at(-1)?.endTime ?? now) <= now) planNextDrive(unit, sites);
  }
}
