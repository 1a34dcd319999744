import { defineResource } from '../core/resource.ts';

export const driverGroupDrivers = defineResource({
  name: 'driverGroupDrivers',
  key: 'driverGroupDriverId',
  permissions: ['viewDriverGroup'],
  records: (world) =>
    world.drivers
      // Every fifth driver is ungrouped, and the "Springer" group is empty.
      .filter(({ index }) => index % 5 !== 4)
      .map(({ driverId, index }) => ({
        driverGroupDriverId: `m-${driverId}`,
        driverGroupId: `dg${1 + (index % 3)}`,
        driverId,
      })),
});
