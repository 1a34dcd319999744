import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRefreshOnFocus } from '@/navigation/widgets/useRefreshOnFocus';
import type { GroupedRow } from '@/ui/lists/groupRows';
import { useListResult } from '@/ui/lists/useListResult';
import type { Order } from '@/vocabulary/orders';
import { ordersResource, requestOrders, selectOrdersIsTruncated } from '../../state/orders';
import { createOrdersListSelectors } from '../../state/ordersList';

/**
 * The orders of one vehicle or of all, as props for a list. All lists share one response, so the
 * focused one fetches whenever that is for another period or vehicle.
 */
export function useOrdersList(objectId?: string) {
  const dispatch = useDispatch();
  const selectors = useMemo(() => createOrdersListSelectors(objectId), [objectId]);
  const result = useSelector(selectors.selectResult);
  const { list, listNumber, orders, searchTerm } = useListResult<typeof result, GroupedRow<Order>>(
    result,
  );
  const request = useSelector(selectors.selectRequest);
  const status = useSelector(selectors.selectStatus);
  const isTruncated = useSelector(selectOrdersIsTruncated);
  const isLoaded = status === 'loaded';

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isLoaded) dispatch(requestOrders(request));
  }, [dispatch, isFocused, isLoaded, request]);
  useRefreshOnFocus(() => {
    // A tick repeats the latest request, because another list may have the focus by now.
    if (isLoaded) dispatch(ordersResource.schedule());
  });

  return {
    hasFailed: status === 'failed',
    isFetching: status === 'loading',
    isTruncated: isLoaded && isTruncated,
    items: orders,
    listNumber,
    onRefresh: () => void dispatch(requestOrders(request)),
    ref: list,
    searchTerm,
  };
}
