import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { MaybeLocation } from '@/addresses/model/locations';
import { createSelectAddressByAddressId } from '@/addresses/state/addresses';
import { AddressesListItemConnected } from '@/addresses/widgets/AddressesListItemConnected';
import { LocationsListItem } from '@/addresses/widgets/LocationsListItem';

interface OrderDestinationRowProps {
  destination: NonNullable<MaybeLocation>;
  style?: StyleProp<ViewStyle>;
}

/** The saved address if the user has it, and otherwise what the destination itself says. */
export function OrderDestinationRow({ destination, style }: OrderDestinationRowProps) {
  const addressId = useSelector(
    createSelectAddressByAddressId(destination.addressId ?? undefined),
  )?.addressId;
  return addressId ? (
    <AddressesListItemConnected addressId={addressId} isLast isStatic style={style} />
  ) : (
    <LocationsListItem isLast isStatic location={destination} style={style} />
  );
}
