import { useIntl } from '@/intl/model/useIntl';
import { AddressHeaderConnected } from '../AddressHeaderConnected';
import { useAddressForm } from './useAddressForm';

export function AddressEditHeader({ onPress }: { onPress?: () => void }) {
  const { translate } = useIntl();
  const { addressId } = useAddressForm().draft;
  return (
    <AddressHeaderConnected
      addressId={addressId}
      onPress={onPress}
      title={addressId ? undefined : translate('cvl_addresses_new_address')}
    />
  );
}
