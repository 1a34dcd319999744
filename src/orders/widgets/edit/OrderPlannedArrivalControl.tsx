import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { FormGroup } from '@/ui/controls/FormGroup';
import { FormLabel } from '@/ui/controls/FormLabel';
import { FormSeparator } from '@/ui/controls/FormSeparator';
import { ShowScreenControl } from '@/ui/controls/ShowScreenControl';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { DatePicker } from '@/ui/filters/DatePicker';
import { TimeSelector } from '@/ui/filters/TimeSelector';
import type { OrderEditModel } from '../../model/orderEditModel';
import { useInlinePicker } from './useInlinePicker';
import type { ChangeOrder } from './useOrderForm';

interface OrderPlannedArrivalControlProps {
  model: OrderEditModel;
  onChange: ChangeOrder;
  onTimeFocusChange: (hasFocus: boolean) => void;
  timeError?: string;
}

export function OrderPlannedArrivalControl({
  model: { executionDate, executionTime, isExecutionTimeSet },
  onChange,
  onTimeFocusChange,
  timeError,
}: OrderPlannedArrivalControlProps) {
  const { formatDate, translate } = useIntl();
  const { closeSoon, isOpen, row } = useInlinePicker();
  return (
    <>
      <ShowScreenControl
        {...row}
        label={translate('mdx_orders_details_planned')}
        testId="order-edit-date-control"
      >
        {formatDate(executionDate)}
      </ShowScreenControl>
      {isOpen && (
        <FormGroup>
          <DatePicker
            allowRangeSelection={false}
            onChange={(day) => {
              onChange({ executionDate: day });
              closeSoon();
            }}
            value={executionDate}
          />
        </FormGroup>
      )}
      <FormSeparator />
      <FormGroup>
        <View style={styles.columns}>
          <View style={styles.column}>
            <FormLabel>{translate('mdx_all_day')}</FormLabel>
            <SwitchToggle
              accessibilityLabel={translate('mdx_all_day')}
              onPress={() => onChange({ isExecutionTimeSet: !isExecutionTimeSet })}
              style={styles.switch}
              value={!isExecutionTimeSet}
            />
          </View>
          <View style={styles.column}>
            <FormLabel error={timeError}>{translate('mdx_time')}</FormLabel>
            <TimeSelector
              accessibilityLabel={translate('mdx_time')}
              onChange={(time) => onChange({ executionTime: time })}
              onFocusChange={onTimeFocusChange}
              placeholder={translate('mdx_timeformat-placeholder')}
              value={executionTime}
            />
          </View>
        </View>
      </FormGroup>
      <FormSeparator />
    </>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
  switch: { alignSelf: 'flex-start', marginLeft: -6, marginTop: 5 },
});
