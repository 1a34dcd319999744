import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { driverGroupPropType } from '@/vocabulary/drivers';
import { DRIVER_GROUPS_RESOURCE_NAME } from '../state/driverGroups';

export const { resourceSaga: driverGroupsSaga } = createSagas({
  resourceName: DRIVER_GROUPS_RESOURCE_NAME,
  route: ROUTES.DRIVER_GROUPS,
  schema: driverGroupPropType,
});
