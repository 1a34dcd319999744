import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { DriverKpi } from '@/vocabulary/driverScore';

/** The indicators of each driver's style of driving. */
export const DRIVER_KPIS_RESOURCE_NAME = 'driverKpis';
export const DRIVER_KPIS_RESOURCE_KEY = 'driverId';

export const { requestAction: requestDriverKpis, refreshAction: refreshDriverKpis } = createActions(
  { resourceName: DRIVER_KPIS_RESOURCE_NAME },
);

export const handleDriverKpis = createReducer<Records<DriverKpi>>({
  resourceName: DRIVER_KPIS_RESOURCE_NAME,
  resourceKey: DRIVER_KPIS_RESOURCE_KEY,
});
export const driverKpisReducer = { [DRIVER_KPIS_RESOURCE_NAME]: handleDriverKpis };

export const {
  selectorForResourceData: selectDriverKpisData,
  selectorForResourceIsInitialState: selectDriverKpisIsInitialState,
} = createSelectors<Records<DriverKpi>>({ resourceName: DRIVER_KPIS_RESOURCE_NAME });
