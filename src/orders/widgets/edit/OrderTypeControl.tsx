import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { FormGroup } from '@/ui/controls/FormGroup';
import { FormLabel } from '@/ui/controls/FormLabel';
import { DeliveryIcon } from '@/ui/icons/DeliveryIcon';
import { MaintenanceIcon } from '@/ui/icons/MaintenanceIcon';
import { PickupIcon } from '@/ui/icons/PickupIcon';
import { StyledCircleIcon } from '@/ui/icons/StyledCircleIcon';
import type { OrderTypes } from '@/vocabulary/orders';

interface OrderTypeControlProps {
  onChangeOrderType: (orderType: OrderTypes) => void;
  value: string | null | undefined;
}

const TYPES = [
  { Icon: DeliveryIcon, label: 'mdx_orders_type_delivery', type: 'DELIVERY_ORDER' },
  { Icon: PickupIcon, label: 'mdx_orders_type_pickup', type: 'PICKUP_ORDER' },
  { Icon: MaintenanceIcon, label: 'mdx_orders_type_service', type: 'SERVICE_ORDER' },
] as const;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: px(theme.gridGutter),
      paddingVertical: px(theme.gridGutter),
    },
    button: { alignItems: 'center', flexGrow: 1, gap: 4 },
    name: { color: theme.formValueColor, fontSize: px(theme.formValueFontSize) },
  });

export function OrderTypeControl({ onChangeOrderType, value }: OrderTypeControlProps) {
  const styles = useStyles(createStyles);
  const { orderIconFillColor, orderTypeIconFillColorSelected } = useTheme();
  const { translate } = useIntl();
  const title = translate('mdx_orders_type');
  return (
    <FormGroup>
      <FormLabel>{title}</FormLabel>
      <View accessibilityLabel={title} accessibilityRole="radiogroup" style={styles.row}>
        {TYPES.map(({ Icon, label, type }) => (
          <Touchable
            accessibilityRole="radio"
            accessibilityState={{ checked: type === value }}
            key={type}
            onPress={() => onChangeOrderType(type)}
            style={styles.button}
          >
            <StyledCircleIcon isSelected={type === value}>
              <Icon
                fill={type === value ? orderTypeIconFillColorSelected : orderIconFillColor}
                height="28"
                width="28"
              />
            </StyledCircleIcon>
            <Text style={styles.name}>{translate(label)}</Text>
          </Touchable>
        ))}
      </View>
    </FormGroup>
  );
}
