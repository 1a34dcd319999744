import { createSelector, lruMemoize } from 'reselect';
import { selectHasViewOrderControlFlag } from '@/account/state/permissions';
import { selectAddressesData } from '@/addresses/state/addresses';
import type { LoadStatus } from '@/core/resource/loadStatus';
import { keepSameList } from '@/core/sameList';
import { createTextTest } from '@/core/search';
import type { State } from '@/core/types';
import { selectCurrentMinute, selectStartOfToday } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import { formatObjectLabel } from '@/objects/model/formatObject';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import type { Order } from '@/vocabulary/orders';
import {
  createGetOrderSearchText,
  createObjectsTest,
  createPeriodTest,
  createStatusTest,
} from '../model/filterOrders';
import { getOrdersRequest } from '../model/ordersRequest';
import { separateOrdersByState, sortOrders } from '../model/sortOrders';
import {
  selectOrderSmartFilterData,
  selectOrderSmartFilterFilters,
  selectOrderSmartFilterSearchTerm,
  selectOrderSmartFilterSelectedInterval,
  selectOrderSmartFilterSelectedObjectIds,
} from './orderSmartFilter';
import { ordersResource } from './orders';

const NO_ORDERS: readonly Order[] = [];

const selectSortedOrders = createSelector([ordersResource.selectData], (orders) =>
  sortOrders(Object.values(orders)),
);

const selectChosenOrders = createSelector(
  [
    selectSortedOrders,
    selectOrderSmartFilterSelectedInterval,
    selectOrderSmartFilterSelectedObjectIds,
    selectOrderSmartFilterFilters,
  ],
  (orders, interval, objectIds, filters) =>
    orders
      .filter(createObjectsTest(objectIds))
      .filter(createPeriodTest(interval))
      .filter(createStatusTest(filters)),
);

const selectGetSearchText = createSelector(
  [selectAddressesData, selectStartOfToday, selectIntlRevision],
  createGetOrderSearchText,
  { memoize: lruMemoize },
);

/** Selectors for the list of all orders, by day, or for that of one vehicle, by state. */
export function createOrdersListSelectors(objectId?: string) {
  const selectRequest = createSelector([selectOrderSmartFilterSelectedInterval], (interval) =>
    getOrdersRequest(interval, objectId),
  );

  const selectStatus = (state: State): LoadStatus =>
    selectHasViewOrderControlFlag(state)
      ? ordersResource.createSelectResult(selectRequest(state))(state).status
      : 'loaded';

  const selectUnsearched = createSelector(
    [selectChosenOrders, selectStatus, selectHasViewOrderControlFlag],
    (orders, status, hasPermission) => {
      if (status !== 'loaded' || !hasPermission) return NO_ORDERS;
      return objectId
        ? separateOrdersByState(orders.filter((order) => order.objectId === objectId))
        : orders;
    },
  );

  // A vehicle's own list does not show its name, so it is not searched there.
  const selectSearchedObjects = (state: State) =>
    !objectId && selectOrderSmartFilterSearchTerm(state) ? selectObjectsData(state) : undefined;

  const selectOrders = createSelector(
    [
      selectUnsearched,
      selectOrderSmartFilterSearchTerm,
      selectGetSearchText,
      selectSearchedObjects,
      selectCurrentMinute,
    ],
    (orders, searchTerm, getSearchText, objects, now) => {
      if (!searchTerm) return orders;
      const test = createTextTest(searchTerm);
      return orders.filter((order) => {
        const vehicle = objects?.[order.objectId ?? ''];
        return test(`${getSearchText(order, now)} ${vehicle ? formatObjectLabel(vehicle) : ''}`);
      });
    },
    keepSameList,
  );

  const selectResult = createSelector(
    [selectOrders, selectOrderSmartFilterData],
    (orders, query) => ({ orders, query, searchTerm: query.searchTerm }),
  );

  return { selectOrders, selectRequest, selectResult, selectStatus };
}
