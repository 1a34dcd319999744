import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { driverPropType } from '@/vocabulary/drivers';
import { DRIVERS_RESOURCE_NAME } from '../state/drivers';

export const { polledResourceSaga: driversSaga } = createSagas({
  resourceName: DRIVERS_RESOURCE_NAME,
  route: ROUTES.DRIVERS,
  query: { active: true },
  schema: driverPropType,
});
