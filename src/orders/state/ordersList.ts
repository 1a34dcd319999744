import { createSelector } from 'reselect';
import { selectHasViewOrderControlFlag } from '@/account/state/permissions';
import { selectAddressesData } from '@/addresses/state/addresses';
import { createListSearch } from '@/core/listSearch';
import type { Records } from '@/core/records';
import type { LoadStatus } from '@/core/resource/loadStatus';
import { keepLast } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectCurrentMinute } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import { selectObjectLabelsById } from '@/objects/state/objectSearch';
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
const NO_LABELS = {};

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

const createSelectGetText = (selectLabels: (state: State) => Records<string>) =>
  createSelector(
    [selectAddressesData, selectLabels, selectCurrentMinute, selectIntlRevision],
    createGetOrderSearchText,
    keepLast,
  );
const selectGetText = createSelectGetText(selectObjectLabelsById);
// A vehicle's own list does not show its name, so it is not searched there.
const selectGetTextWithoutLabel = createSelectGetText(() => NO_LABELS);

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

  const search = createListSearch(
    selectUnsearched,
    objectId ? selectGetTextWithoutLabel : selectGetText,
  );
  const selectOrders = search.createSelectMatches(selectOrderSmartFilterSearchTerm);

  const selectResult = createSelector(
    [selectOrders, selectOrderSmartFilterData],
    (orders, query) => ({ orders, query, searchTerm: query.searchTerm }),
  );

  return { prepareSearch: search.prepare, selectOrders, selectRequest, selectResult, selectStatus };
}
