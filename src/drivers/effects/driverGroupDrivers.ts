import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { driverGroupDriversPropType } from '@/vocabulary/drivers';
import { DRIVER_GROUP_DRIVERS_RESOURCE_NAME } from '../state/driverGroupDrivers';

export const { resourceSaga: driverGroupDriversSaga } = createSagas({
  resourceName: DRIVER_GROUP_DRIVERS_RESOURCE_NAME,
  route: ROUTES.DRIVER_GROUP_DRIVERS,
  schema: driverGroupDriversPropType,
});
