import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { driverGroupPropType } from '@/vocabulary/drivers';

/** Driver groups without their members, which are in `driverGroupDrivers`. */
export const driverGroupsResource = defineResource({
  name: 'driverGroups',
  key: 'driverGroupId',
  schema: driverGroupPropType,
  route: ROUTES.DRIVER_GROUPS,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['drivers', 'map', 'objects'] },
});

export const {
  selectData: selectDriverGroupsData,
  selectIsFetching: selectDriverGroupsIsFetching,
} = driverGroupsResource;
