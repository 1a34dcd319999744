/*
 * Lists four fixed driver groups. Their ids follow the array positions, and the driver memberships
 * refer to dg1 to dg3, so reordering the names moves drivers between groups.
 */
import { defineResource } from '../core/resource.ts';

export const driverGroups = defineResource({
  name: 'driverGroups',
  key: 'driverGroupId',
  permissions: ['viewDriverGroup'],
  records: () =>
    ['Fernverkehr', 'Nahverkehr', 'Bereitschaft', 'Springer'].map((name, index) => ({
      driverGroupId: `dg${index + 1}`,
      name,
    })),
});
