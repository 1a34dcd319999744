import { DAY, iso, SECOND, startOfDay } from '../core/clock.ts';
import type { Store } from '../core/store.ts';
import { resources } from '../resources.ts';
import { unitAt } from './history.ts';
import { reportPosition } from './traffic.ts';

/** Keeps the simulated company up to date with the clock. */
export interface Simulation {
  /** A stopped simulation catches up when it goes on. */
  setMoving(moving: boolean): void;
  /** Has the same effect as waiting for that long, even while stopped. */
  advance(seconds: number): void;
  stop(): void;
}

const TICK = SECOND;
const MAX_REPORTS_PER_TICK = 100;

const TIMES = /"(\w+)":"(\d{4}-\d\d-\d\dT[\d:.]+Z)"/g;

/** Moves the times in a record into the past, and orders for a whole day by whole days. */
const makeOlder = (record: string, milliseconds: number, days: number): string =>
  record.replace(TIMES, (_, name, time) => {
    const isDay = name === 'executionDateTime' && record.includes('"isExecutionTimeSet":false');
    const value = Date.parse(time);
    const older = new Date(isDay ? startOfDay(value, -days) : value - milliseconds);
    return `"${name}":"${time.includes('.') ? older.toISOString() : iso(older.getTime())}"`;
  });

export function startSimulation(store: Store, moving: boolean): Simulation {
  let isMoving = moving;
  let next = 0;

  /** Vehicles report round-robin, so a large fleet takes several ticks per round. */
  const report = (maxReports: number) => {
    const { vehicles } = store.world;
    const now = Date.now();
    let reports = 0;
    for (let seen = 0; seen < vehicles.length && reports < maxReports; seen += 1) {
      const unit = vehicles[next % vehicles.length];
      next += 1;
      if (!unit || !unitAt(unit, now).drive) continue;
      reportPosition(store, unit);
      reports += 1;
    }
  };

  const timer = setInterval(() => {
    if (!isMoving) return;
    store.timeline.run();
    report(Math.min(MAX_REPORTS_PER_TICK, Math.ceil(store.world.vehicles.length / 12)));
  }, TICK);

  return {
    setMoving(wanted) {
      isMoving = wanted;
    },
    advance(seconds) {
      const { world, timeline, records } = store;
      const milliseconds = seconds * SECOND;
      const start = world.now - milliseconds;
      const days = Math.round((startOfDay(world.now) - startOfDay(start)) / DAY);
      for (const { name } of resources) {
        for (const row of records(name).all()) {
          const record = JSON.stringify(row);
          const older = makeOlder(record, milliseconds, days);
          if (older !== record) records(name).put(JSON.parse(older));
        }
      }
      world.now = start;
      for (const drive of world.units.flatMap(({ drives }) => drives)) {
        drive.startTime -= milliseconds;
        drive.endTime -= milliseconds;
      }
      timeline.skip(milliseconds);
      timeline.run();
      report(Number.POSITIVE_INFINITY);
    },
    stop: () => clearInterval(timer),
  };
}
