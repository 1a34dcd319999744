import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { driverGroupDriversPropType } from '@/vocabulary/drivers';

/** Which driver belongs to which group. */
export const driverGroupDriversResource = defineResource({
  name: 'driverGroupDrivers',
  key: 'driverGroupDriverId',
  schema: driverGroupDriversPropType,
  route: ROUTES.DRIVER_GROUP_DRIVERS,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['drivers', 'map', 'objects'] },
});

export const {
  selectData: selectDriverGroupDriversData,
  selectIsFetching: selectDriverGroupDriversIsFetching,
} = driverGroupDriversResource;
