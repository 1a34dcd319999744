import { View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { FormSeparator } from '@/ui/controls/FormSeparator';
import { LabelButton } from '@/ui/controls/LabelButton';
import { ShowScreenControl } from '@/ui/controls/ShowScreenControl';
import { OrderArrivalTolerances } from '@/vocabulary/orders';
import { formatOrderTolerance } from '../../model/formatOrder';
import { useInlinePicker } from './useInlinePicker';

interface OrderToleranceControlProps {
  onChange: (minutes: number) => void;
  value: number;
}

export function OrderToleranceControl({ onChange, value }: OrderToleranceControlProps) {
  const { localize, translate } = useIntl();
  const { closeSoon, isOpen, row } = useInlinePicker();
  const label = translate('mdx_orders_details_tolerance');
  return (
    <>
      <ShowScreenControl {...row} label={label} testId="order-edit-tolerance-control">
        {localize(formatOrderTolerance, value)}
      </ShowScreenControl>
      {isOpen && (
        <View accessibilityLabel={label} accessibilityRole="radiogroup">
          {OrderArrivalTolerances.map((minutes) => (
            <LabelButton
              buttonType={LABEL_BUTTON_TYPES.RADIO}
              isActive={minutes === value}
              isLastButton={minutes === OrderArrivalTolerances.at(-1)}
              key={minutes}
              onPress={() => {
                onChange(minutes);
                closeSoon();
              }}
              text={localize(formatOrderTolerance, minutes)}
            />
          ))}
        </View>
      )}
      <FormSeparator />
    </>
  );
}
