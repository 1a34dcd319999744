import { controlFlagsResource } from '@/account/state/controlFlags';
import { getRequestKey } from '@/core/resource/actions';
import type { State } from '@/core/types';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { objectsResource } from '@/objects/state/objects';
import { createSearchBenchmarks } from '@/testing/searchBenchmarks';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { ORDERS_LIMIT } from '../model/ordersRequest';
import { orderSmartFilterSlice } from './orderSmartFilter';
import { ordersResource } from './orders';
import { createOrdersListSelectors } from './ordersList';

const { prepareSearch, selectOrders, selectRequest } = createOrdersListSelectors();

function createState(objects: readonly VehicleObject[]): State {
  const orders = objects.slice(0, ORDERS_LIMIT).map(({ objectId }, index) => ({
    currentState: 'ACCEPTED',
    destinationAddress: { city: 'Kiel', countryCode: 'DE', street: `Hafenstraße ${index}` },
    executionDateTime: new Date(Date.now() - index * 300_000).toISOString(),
    isExecutionTimeSet: true,
    number: `A-${index}`,
    objectId,
    orderId: `o${index}`,
  }));
  const requestKey = getRequestKey(selectRequest({}));
  return {
    navigation: { data: { moduleName: 'orders' } },
    [controlFlagsResource.name]: controlFlagsResource.reducer(
      undefined,
      controlFlagsResource.receive({ controlFlags: ['orders', 'viewOrder'] }),
    ),
    [objectsResource.name]: objectsResource.reducer(undefined, objectsResource.receive(objects)),
    [ordersResource.name]: ordersResource.reducer(
      undefined,
      ordersResource.receive(orders, null, null, requestKey),
    ),
  };
}

const search = (state: State, searchTerm: string) =>
  selectOrders({ ...state, [orderSmartFilterSlice.name]: { data: { orders: { searchTerm } } } });

export default createSearchBenchmarks({
  name: 'Orders',
  keystrokes: ['k', 'kiel 1'],
  openList(response) {
    const state = createState(JSON.parse(response));
    selectObjectsData(state);
    return state;
  },
  prepareSearch,
  search,
});
