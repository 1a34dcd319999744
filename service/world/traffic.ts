import { MINUTE, SECOND } from '../core/clock.ts';
import type { Random } from '../core/random.ts';
import type { Store } from '../core/store.ts';
import { historyOf, rememberTrip, standstillRecord, tripRecord } from './history.ts';
import { durationOf, type Journey, planJourney } from './journey.ts';
import { statusOf } from './status.ts';
import { nextSite, type Site, type Unit } from './world.ts';

/** Simulates vehicles driving between sites, and drives the store's timeline. */
export interface Traffic {
  setMoving(moving: boolean): void;
  /** Fast-forwards every vehicle and the timeline. */
  advance(seconds: number): void;
  /** Call this after the store has been reset. */
  reset(): void;
  stop(): void;
}

const TICK = SECOND;
const MAX_REPORTS_PER_TICK = 100;

/** A patch keeps the fields it omits, so an arrival has to clear these. */
const NO_DESTINATION = { destination: null, destinationPosition: null, eta: null };

export function startTraffic(store: Store, moving: boolean): Traffic {
  let random: Random;
  let trailers: Map<Unit, Unit>;
  let departures: Map<Unit, number>;
  let next = 0;
  let pausedAt = moving ? undefined : Date.now();

  const report = (unit: Unit, now: number) => {
    for (const reporter of [unit, trailers.get(unit)]) {
      if (!reporter) continue;
      store
        .records('objects')
        .patch(reporter.objectId, { ...NO_DESTINATION, ...statusOf(reporter, now) });
    }
  };

  const setAvailability = ({ objectId }: Unit, availabilityStatus: string) =>
    store.records('objectAvailabilities').patch(objectId, { availabilityStatus });

  const arrive = (unit: Unit, journey: Journey<Site>, now: number) => {
    unit.odometer += journey.length;
    unit.site = journey.to;
    unit.journey = undefined;
    unit.stoppedAt = journey.startTime + durationOf(journey);
    departures.set(unit, now + random.between(1, 12) * MINUTE);
    setAvailability(unit, 'AVAILABLE');
    const trip = rememberTrip(unit, journey, store.world);
    if (trip) store.records('trips').put(tripRecord(unit, trip));
  };

  const depart = (unit: Unit, now: number) => {
    const { world } = store;
    const [lastTrip] = historyOf(world).get(unit) ?? [];
    if (lastTrip) {
      store.records('standstills').put(standstillRecord(unit, lastTrip, now));
    }
    unit.journey = planJourney(unit.site, nextSite(unit, world.sites, random), now);
    unit.stoppedAt = now;
    departures.delete(unit);
    setAvailability(unit, 'BUSY');
  };

  /** Returns whether the unit sent a report. */
  const proceed = (unit: Unit, now: number): boolean => {
    const { journey } = unit;
    if (!journey && now < (departures.get(unit) ?? Number.POSITIVE_INFINITY)) return false;
    if (!journey) depart(unit, now);
    else if (now >= journey.startTime + durationOf(journey)) arrive(unit, journey, now);
    report(unit, now);
    return true;
  };

  /** Units report round-robin, so a large fleet takes several ticks per round. */
  const tick = (maxReports: number) => {
    const { units } = store.world;
    const now = Date.now();
    let reports = 0;
    for (let seen = 0; seen < units.length && reports < maxReports; seen += 1) {
      const unit = units[next % units.length];
      next += 1;
      if (unit && proceed(unit, now)) reports += 1;
    }
  };

  const shift = (milliseconds: number) => {
    for (const { journey } of store.world.units) if (journey) journey.startTime += milliseconds;
    for (const [unit, time] of departures) departures.set(unit, time + milliseconds);
  };

  const reset = () => {
    const { units, randomFor } = store.world;
    random = randomFor('traffic');
    trailers = new Map(units.flatMap((unit) => (unit.pulledBy ? [[unit.pulledBy, unit]] : [])));
    const parked = units.filter(
      ({ kind, oddity, journey }) =>
        kind.objectClass === 'VEHICLE' &&
        !journey &&
        oddity !== 'inactive' &&
        oddity !== 'noPosition',
    );
    departures = new Map(
      parked.map((unit) => [unit, Date.now() + random.between(0.5, 90) * MINUTE]),
    );
    if (pausedAt) pausedAt = Date.now();
  };

  reset();
  const timer = setInterval(() => {
    const { length } = store.world.units;
    if (pausedAt) return;
    tick(Math.min(MAX_REPORTS_PER_TICK, Math.ceil(length / 12)));
    store.timeline.advance(TICK);
  }, TICK);

  return {
    setMoving(wanted) {
      if (wanted === !pausedAt) return;
      if (pausedAt) shift(Date.now() - pausedAt);
      pausedAt = wanted ? undefined : Date.now();
    },
    advance(seconds) {
      // Time spent paused does not count.
      const paused = pausedAt ? Date.now() - pausedAt : 0;
      if (pausedAt) pausedAt += paused;
      shift(paused - seconds * SECOND);
      tick(Number.POSITIVE_INFINITY);
      store.timeline.advance(seconds * SECOND);
    },
    reset,
    stop: () => clearInterval(timer),
  };
}
