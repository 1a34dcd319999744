import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { FormSeparator } from '@/ui/controls/FormSeparator';
import { ROW_AS_VALUE, ShowScreenControl } from '@/ui/controls/ShowScreenControl';
import { TextControl } from '@/ui/controls/TextControl';
import type { OrderEditModel } from '../../model/orderEditModel';
import { MAX_LENGTHS, type OrderErrors, type OrderTextField } from '../../model/validateOrder';
import { OrderDestinationRow } from './OrderDestinationRow';
import { OrderPlannedArrivalControl } from './OrderPlannedArrivalControl';
import { OrderToleranceControl } from './OrderToleranceControl';
import { OrderTypeControl } from './OrderTypeControl';
import { OrderVehicleControl } from './OrderVehicleControl';
import type { ChangeOrder } from './useOrderForm';

interface OrderEditFieldsProps {
  errors: OrderErrors;
  isVehicleLocked: boolean;
  model: OrderEditModel;
  onChange: ChangeOrder;
  onTimeFocusChange: (hasFocus: boolean) => void;
}

export function OrderEditFields({
  errors,
  isVehicleLocked,
  model,
  onChange,
  onTimeFocusChange,
}: OrderEditFieldsProps) {
  const { translate } = useIntl();
  const bind = (field: OrderTextField, labelKey: string) => ({
    error: errors[field],
    label: translate(labelKey),
    maxLength: MAX_LENGTHS[field],
    onChange: (text: string) => onChange({ [field]: text }),
    value: model[field] ?? '',
  });
  return (
    <>
      <OrderVehicleControl
        error={errors.objectId}
        isLocked={isVehicleLocked}
        objectId={model.objectId}
      />
      <FormSeparator />
      <TextControl {...bind('number', 'mdx_orders_edit_order_number')} />
      <ShowScreenControl
        error={errors.destinationAddress}
        label={translate('mdx_destination')}
        onPress={() => navigationService.navigate('orderEditDestination')}
        testId="order-edit-destination-control"
      >
        {model.destinationAddress ? (
          <OrderDestinationRow destination={model.destinationAddress} style={ROW_AS_VALUE} />
        ) : (
          translate('mdx_location_search_field_placeholder')
        )}
      </ShowScreenControl>
      <FormSeparator />
      <OrderPlannedArrivalControl
        model={model}
        onChange={onChange}
        onTimeFocusChange={onTimeFocusChange}
        timeError={errors.executionTime}
      />
      {model.isExecutionTimeSet && (
        <OrderToleranceControl
          onChange={(arrivalTolerance) => onChange({ arrivalTolerance })}
          value={model.arrivalTolerance}
        />
      )}
      <TextControl {...bind('description', 'mdx_orders_edit_order_text')} numberOfLines={3} />
      <TextControl {...bind('contactName', 'cvl_orders_contact-name')} />
      <TextControl
        {...bind('contactPhone', 'cvl_orders_contact-phone')}
        keyboardType="name-phone-pad"
      />
      <OrderTypeControl
        onChangeOrderType={(orderType) => onChange({ orderType })}
        value={model.orderType}
      />
    </>
  );
}
