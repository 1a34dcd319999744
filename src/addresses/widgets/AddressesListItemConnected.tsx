import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { formatAddress, formatAddressName, formatAddressPosition } from '../model/formatAddress';
import { createSelectAddressByAddressId } from '../state/addresses';
import { AddressCircleIcon } from './AddressCircleIcon';
import { PlaceListItem, type PlaceRowProps } from './PlaceListItem';

export function AddressesListItemConnected({
  addressId,
  ...props
}: PlaceRowProps & { addressId: string }) {
  const { localize } = useIntl();
  const address = useSelector(createSelectAddressByAddressId(addressId));
  return (
    <PlaceListItem
      {...props}
      icon={<AddressCircleIcon color={address?.color} />}
      id={addressId}
      testId="addresses-list-item"
      text={localize(formatAddress, address, false) || localize(formatAddressPosition, address)}
      title={formatAddressName(address)}
    />
  );
}
