import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectAddressesData } from '@/addresses/state/addresses';
import { combineStrings } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { selectCurrentMinute } from '@/intl/state/clock';
import { ObjectAssignmentListElementConnected } from '@/objects/widgets/ObjectAssignmentListElementConnected';
import { useTheme } from '@/theme/ThemeContext';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { StyledListItemText } from '@/ui/lists/StyledListItemText';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import type { Order } from '@/vocabulary/orders';
import {
  formatOrderDestination,
  formatOrderEstimatedTimeOfArrival,
  formatOrderPlannedTime,
  formatOrderStatusLabel,
  formatOrderTitle,
} from '../../model/formatOrder';
import { isOrderOnTheWay } from '../../model/orderStates';
import { getArrival } from '../../model/orderTimes';
import { OrderDestinationIcon } from '../OrderDestinationIcon';
import { OrderLeewayTag } from '../OrderLeewayTag';
import { OrderStatusCircleIcon } from '../OrderStatusCircleIcon';
import { OrderStatusIcon } from '../OrderStatusIcon';

interface LineProps {
  order: Order;
  searchTerm: string;
}

function TitleLine({ order, searchTerm }: LineProps) {
  const { localize } = useIntl();
  return (
    <View style={styles.titleLine}>
      <StyledListItemTitle numberOfLines={1} searchTerm={searchTerm}>
        {localize(formatOrderTitle, order)}
      </StyledListItemTitle>
      {isOrderOnTheWay(order) && getArrival(order) !== '' && (
        <View style={styles.arrival}>
          <StyledListItemText searchTerm={searchTerm}>
            {localize(formatOrderEstimatedTimeOfArrival, order)}
          </StyledListItemText>
          <OrderLeewayTag order={order} />
        </View>
      )}
    </View>
  );
}

function StatusLine({ order, searchTerm }: LineProps) {
  const { localize } = useIntl();
  const now = useSelector(selectCurrentMinute);
  return (
    <StyledListItemBodyRow
      icon={<OrderStatusIcon orderStatus={order.currentState} />}
      searchTerm={searchTerm}
      text={localize(formatOrderStatusLabel, order, now)}
    />
  );
}

function DestinationLine({ order, searchTerm }: LineProps) {
  const { listItemIconFillColor, listItemIconWidth } = useTheme();
  const { localize } = useTimedIntl();
  const addresses = useSelector(selectAddressesData);
  const text = combineStrings(
    [
      localize(formatOrderPlannedTime, order, ''),
      localize(formatOrderDestination, order, addresses, ''),
    ],
    ', ',
  );
  if (!text) return null;
  return (
    <StyledListItemBodyRow
      numberOfLines={2}
      searchTerm={searchTerm}
      styledIcon={
        <OrderDestinationIcon fill={listItemIconFillColor} order={order} size={listItemIconWidth} />
      }
      text={text}
    />
  );
}

interface OrdersListItemProps extends LineProps {
  isLast: boolean;
  isSelected: boolean;
  onSelectionChange: (orderId: string) => void;
  showObjectLabel: boolean;
}

export function OrdersListItem({
  isLast,
  isSelected,
  onSelectionChange,
  order,
  searchTerm,
  showObjectLabel,
}: OrdersListItemProps) {
  return (
    <StyledListItem
      isLast={isLast}
      isSelected={isSelected}
      onSelectionChange={onSelectionChange}
      onSelectionChangeProperty={order.orderId ?? ''}
      renderBody={() => (
        <>
          <TitleLine order={order} searchTerm={searchTerm} />
          {showObjectLabel && (
            <ObjectAssignmentListElementConnected
              objectId={order.objectId}
              searchTerm={searchTerm}
            />
          )}
          <StatusLine order={order} searchTerm={searchTerm} />
          <DestinationLine order={order} searchTerm={searchTerm} />
        </>
      )}
      renderFigure={() => <OrderStatusCircleIcon orderStatus={order.currentState} />}
      testId="order-list-item"
    />
  );
}

const styles = StyleSheet.create({
  // On a narrow screen the arrival moves below the title rather than cutting off the order number.
  titleLine: {
    alignItems: 'center',
    columnGap: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  arrival: { alignItems: 'center', flexDirection: 'row', gap: 6, marginBottom: 2 },
});
