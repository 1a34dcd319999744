import { iso, MINUTE } from '../core/clock.ts';
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import type { Store } from '../core/store.ts';
import { continueShift, duration } from '../world/shifts.ts';
import type { Driver } from '../world/world.ts';
import { remainingTimesOf } from './dtsRemainingDrivingTimes.ts';

/** Only this many drivers change over time, to keep live updates small with large fleets. */
const SIMULATED_DRIVERS = 100;

function workStateOf({ index, shift: { workState, since, drivenToday } }: Driver) {
  const hasTachograph = workState !== 'WORKING' && workState !== 'FREETIME';
  return {
    workState,
    workStateEventTime: iso(since),
    workStateEventSource: hasTachograph ? 'TACHOGRAPH' : 'PND',
    isWorkStateValid: index % 13 !== 7,
    dailyDrivingTime: duration(drivenToday),
    isDailyDrivingTimeValid: index % 10 !== 9,
  };
}

function driverOf(driver: Driver) {
  const { driverId, index, name, unit, role } = driver;
  return {
    driverId,
    name,
    number: String(2001 + index),
    active: index % 17 !== 16,
    company: index % 6 === 5 ? 'Fahrpersonal Ostsee' : 'Nordküste Logistik',
    description: '',
    citizenServiceNumber: '',
    mobilePhone: index % 9 === 8 ? '' : `+49 (0)170 555${1000 + index}`,
    ...(unit && {
      objectAssignment: {
        objectId: unit.objectId,
        driverRole: role,
        driverAssignmentType: index % 3 ? 'DEVICE' : 'MANUAL',
        driverAssignmentModifyTime: iso(unit.stoppedAt),
      },
      workState: workStateOf(driver),
    }),
  };
}

function keepWorking(store: Store): void {
  const working = store.world.drivers.slice(0, SIMULATED_DRIVERS).filter(({ unit }) => unit);
  store.timeline.every(MINUTE, (minutes) => {
    const now = Date.now();
    for (const driver of working) {
      const { driverId, shift: last } = driver;
      driver.shift = continueShift(last, driver, minutes, now);
      store
        .records('dtsRemainingDrivingTimes')
        .patch(driverId, remainingTimesOf(driver.shift, now));
      const { workState, drivenToday } = driver.shift;
      if (workState !== last.workState || drivenToday !== last.drivenToday) {
        store.records('drivers').patch(driverId, { workState: workStateOf(driver) });
      }
    }
  });
}

export const drivers = defineResource({
  name: 'drivers',
  key: 'driverId',
  permissions: ['viewDriver'],
  filters: { active: equals('active') },
  records: (world) => world.drivers.map(driverOf),
  simulate: keepWorking,
});
