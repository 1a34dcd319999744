import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';
import type { Order } from '@/vocabulary/orders';
import { formatTimeDifference } from '../model/formatOrder';
import { isOrderActive } from '../model/orderStates';
import { getArrival, getETATimeDifferenceForOrder } from '../model/orderTimes';

interface OrderLeewayTagProps {
  order: Order;
  showOnTime?: boolean;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    tag: { borderRadius: px(theme.orderLeewayTagBorderRadius), paddingHorizontal: 5 },
    early: { backgroundColor: theme.orderLeewayTagEarlyBackgroundColor },
    late: { backgroundColor: theme.orderLeewayTagLateBackgroundColor },
    onTime: { backgroundColor: theme.orderLeewayTagOnTimeBackgroundColor },
    text: { ...theme.fonts.boldRegularBody, color: theme.orderLeewayTagTextColor },
    earlyText: { color: theme.orderLeewayTagEarlyTextColor },
  });

/** How early or late the vehicle is for an order. */
export function OrderLeewayTag({ order, showOnTime = false }: OrderLeewayTagProps) {
  const styles = useStyles(createStyles);
  const { localize, translate } = useIntl();
  const difference = getETATimeDifferenceForOrder(order);
  if (!difference && !(showOnTime && getArrival(order) && isOrderActive(order))) return null;
  const isEarly = difference !== undefined && difference.value < 0;
  return (
    <View style={[styles.tag, difference ? styles.late : styles.onTime, isEarly && styles.early]}>
      <SelectableText style={[styles.text, isEarly && styles.earlyText]}>
        {difference
          ? localize(formatTimeDifference, difference)
          : translate('mdx_orders_ontime').toUpperCase()}
      </SelectableText>
    </View>
  );
}
