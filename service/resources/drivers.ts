/*
 * Builds driver records from the world, varying the fields by the driver's index. A driver with a
 * unit also gets the assignment and the work state that `shiftOf` gives for the world's time; for
 * a driver without one, both keys are absent.
 */
import { DAY, iso } from '../core/clock.ts';
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { shiftOf } from '../world/shifts.ts';
import type { Driver } from '../world/world.ts';

function driverOf(driver: Driver, now: number) {
  const { driverId, index, name, unit, role } = driver;
  // For example, index 5 gives the number 2006 and the company Fahrpersonal Ostsee, index 8 has an
  // empty phone number, and index 9 is inactive.
  return {
    driverId,
    name,
    number: String(2001 + index),
    active: index % 22 !== 9,
    company: index % 6 === 5 ? 'Fahrpersonal Ostsee' : 'Nordküste Logistik',
    description: '',
    citizenServiceNumber: '',
    mobilePhone: index % 9 === 8 ? '' : `+49 (0)170 555${1000 + index}`,
    ...(unit && {
      objectAssignment: {
        objectId: unit.objectId,
        driverRole: role,
        driverAssignmentType: index % 3 ? 'DEVICE' : 'MANUAL',
        driverAssignmentModifyTime: iso(now - (9 + (index % 40)) * DAY),
      },
      workState: shiftOf(driver, unit, now).workState,
    }),
  };
}

export const drivers = defineResource({
  name: 'drivers',
  key: 'driverId',
  permissions: ['viewDriver'],
  filters: { active: equals('active') },
  records: ({ drivers: all, now }) => all.map((driver) => driverOf(driver, now)),
});
