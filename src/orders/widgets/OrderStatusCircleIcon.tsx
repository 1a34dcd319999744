import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { StyledCircleIcon } from '@/ui/icons/StyledCircleIcon';
import type { Order } from '@/vocabulary/orders';
import { isOrderCompleted, isOrderFlowCancelled } from '../model/orderStates';
import { OrderStatusIcon } from './OrderStatusIcon';

interface OrderStatusCircleIconProps {
  /** The size for headers. */
  isLarge?: boolean;
  orderStatus: Order['currentState'];
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    circle: { backgroundColor: theme.orderCircleDefaultBackgroundColor },
    small: { borderWidth: 2, height: 40, width: 40 },
    completed: { backgroundColor: theme.orderCircleActiveBackgroundColor },
    cancelled: { backgroundColor: theme.orderCircleDestructiveBackgroundColor },
  });

export function OrderStatusCircleIcon({
  isLarge = false,
  orderStatus,
}: OrderStatusCircleIconProps) {
  const styles = useStyles(createStyles);
  const { orderCircleIconColor } = useTheme();
  const order = { currentState: orderStatus };
  const size = isLarge ? '40' : '25';
  return (
    <StyledCircleIcon
      style={[
        styles.circle,
        !isLarge && styles.small,
        isOrderCompleted(order) && styles.completed,
        isOrderFlowCancelled(order) && styles.cancelled,
      ]}
    >
      <OrderStatusIcon
        fill={orderCircleIconColor}
        height={size}
        orderStatus={orderStatus}
        width={size}
      />
    </StyledCircleIcon>
  );
}
