import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { driverKpiPropType } from '@/vocabulary/driverScore';
import { getRequestDriverKpisQuery } from '../model/driverKpis';
import { DRIVER_KPIS_RESOURCE_NAME } from '../state/driverKpis';

export const { resourceSaga: driverKpisSaga } = createSagas({
  resourceName: DRIVER_KPIS_RESOURCE_NAME,
  route: ROUTES.DRIVER_KPIS,
  query: getRequestDriverKpisQuery,
  schema: driverKpiPropType,
});
