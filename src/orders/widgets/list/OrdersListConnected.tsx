import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { FLOATING_BUTTON_INSET } from '@/ui/controls/floatingActions';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { DayList, GroupedList } from '@/ui/lists/GroupedList';
import { StyledListStickyHeader } from '@/ui/lists/StyledListStickyHeader';
import type { Order } from '@/vocabulary/orders';
import { getOrderPlannedTime } from '../../model/orderTimes';
import { formatOrderSection, getOrderSectionKey } from '../../model/sortOrders';
import { OrdersListItem } from './OrdersListItem';
import { useOrdersList } from './useOrdersList';

interface OrdersListProps {
  /** Lists this vehicle's orders by state, instead of all orders by day. */
  objectId?: string;
  onSelectionChange: (orderId: string) => void;
  selectedOrderId: string;
}

const getKey = ({ orderId }: Order) => orderId ?? '';

export function OrdersListConnected({
  objectId,
  onSelectionChange,
  selectedOrderId,
}: OrdersListProps) {
  const { localize } = useIntl();
  const { listNumber, searchTerm, ...listState } = useOrdersList(objectId);
  const open = (orderId: string) => {
    onSelectionChange(orderId);
    navigationService.navigate('orderDetails', { orderId });
  };
  const list = {
    ...listState,
    contentInset: FLOATING_BUTTON_INSET,
    getKey,
    noDataIcon: OrdersIcon,
    noDataStringCode: 'cvl_orders-none-for-filter',
    renderItem: (order: Order, isLast: boolean) => (
      <OrdersListItem
        isLast={isLast}
        isSelected={order.orderId === selectedOrderId}
        onSelectionChange={open}
        order={order}
        searchTerm={searchTerm}
        showObjectLabel={!objectId}
      />
    ),
    testId: 'orders-list',
  };
  return objectId ? (
    <GroupedList
      {...list}
      getGroupKey={getOrderSectionKey}
      key={listNumber}
      renderHeader={(orders) => (
        <StyledListStickyHeader text1={localize(formatOrderSection, orders)} />
      )}
    />
  ) : (
    <DayList {...list} getTime={getOrderPlannedTime} key={listNumber} />
  );
}
