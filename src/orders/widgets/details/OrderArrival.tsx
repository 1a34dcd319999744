import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import type { Order } from '@/vocabulary/orders';
import {
  formatOrderEstimatedTimeOfArrival,
  formatOrderTimeOfArrival,
} from '../../model/formatOrder';
import { isOrderArrivalTimeVisibleInDetailsView } from '../../model/orderStates';
import { OrderLeewayTag } from '../OrderLeewayTag';

/** The estimated arrival, and later the actual one. That stays, even if the service drops it again. */
export function OrderArrival({ order }: { order: Order }) {
  const { cardTextColor } = useTheme();
  const { localize } = useIntl();
  const [timeOfArrival, setTimeOfArrival] = useState(order.timeOfArrival);
  if (!timeOfArrival && order.timeOfArrival) setTimeOfArrival(order.timeOfArrival);

  if (!isOrderArrivalTimeVisibleInDetailsView(order)) return <StyledCardRowText />;
  return timeOfArrival ? (
    <View style={styles.line}>
      <DestinationIcon fill={cardTextColor} height="17" width="17" />
      <StyledCardRowText>
        {localize(formatOrderTimeOfArrival, order, timeOfArrival)}
      </StyledCardRowText>
    </View>
  ) : (
    <View style={styles.line}>
      <StyledCardRowText numberOfLines={null}>
        {localize(formatOrderEstimatedTimeOfArrival, order)}
      </StyledCardRowText>
      <OrderLeewayTag order={order} showOnTime />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', columnGap: 6, flexDirection: 'row', flexWrap: 'wrap' },
});
