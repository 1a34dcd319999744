import { iso, MINUTE } from '../core/clock.ts';
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import type { Driver, World } from '../world/world.ts';

const STATES_AT_REST = ['PAUSE', 'AVAILABLE', 'OTHER_WORK', 'FREETIME', 'UNKNOWN', 'WORKING'];

function workStateOf({ unit, index }: Driver, now: number) {
  const isDriving = unit?.journey !== undefined;
  const workState = isDriving ? 'DRIVING' : STATES_AT_REST[index % STATES_AT_REST.length];
  const hasTachograph = workState !== 'WORKING' && workState !== 'FREETIME';
  return {
    workState,
    workStateEventTime: iso(unit?.stoppedAt ?? now - 90 * MINUTE),
    workStateEventSource: hasTachograph ? 'TACHOGRAPH' : 'PND',
    isWorkStateValid: index % 13 !== 7,
    dailyDrivingTime: `PT${index % 8}H${(index * 7) % 60}M`,
    isDailyDrivingTimeValid: index % 10 !== 9,
  };
}

function driverOf(driver: Driver, { now }: World) {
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
      workState: workStateOf(driver, now),
    }),
  };
}

export const drivers = defineResource({
  name: 'drivers',
  key: 'driverId',
  permissions: ['viewDriver'],
  filters: { active: equals('active') },
  records: (world) => world.drivers.map((driver) => driverOf(driver, world)),
});
