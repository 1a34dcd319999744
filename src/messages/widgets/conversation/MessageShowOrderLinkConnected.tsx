import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { createSelectOrderLoadStatus } from '@/orders/state/orders';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    link: { alignSelf: 'flex-start', paddingTop: 6 },
    text: { color: theme.linkTextColor },
  });

/** Renders nothing until the order is known, so never for one that was deleted. */
export function MessageShowOrderLinkConnected({ orderId }: { orderId: string }) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const status = useSelector(createSelectOrderLoadStatus(orderId));
  if (status !== 'loaded') return null;
  return (
    <Touchable
      accessibilityRole="link"
      hitSlop={10}
      onPress={() => navigationService.navigate('orderDetails', { orderId })}
      style={styles.link}
      testId="message-show-order-link"
    >
      <Text style={styles.text}>{translate('cvl_show_order')}</Text>
    </Touchable>
  );
}
