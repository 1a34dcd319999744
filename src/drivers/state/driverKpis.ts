import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { driverKpiPropType } from '@/vocabulary/driverScore';
import { getRequestDriverKpisQuery } from '../model/driverKpis';

/** Each driver's driving-style indicators. */
export const driverKpisResource = defineResource({
  name: 'driverKpis',
  key: 'driverId',
  schema: driverKpiPropType,
  route: ROUTES.DRIVER_KPIS,
  query: getRequestDriverKpisQuery,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['drivers'] },
});

export const {
  request: requestDriverKpis,
  refresh: refreshDriverKpis,
  selectData: selectDriverKpisData,
  selectIsInitialState: selectDriverKpisIsInitialState,
} = driverKpisResource;
