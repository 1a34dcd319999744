import { useDispatch, useSelector } from 'react-redux';
import { getAddressColor } from '@/addresses/model/addresses';
import { formatAddress, formatAddressName } from '@/addresses/model/formatAddress';
import { createSelectAddressByAddressId } from '@/addresses/state/addresses';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { MapMarker } from '@/platform/map/MapMarker';
import {
  changeMapModuleSelectedAddressId,
  selectMapModuleSelectedAddressId,
} from '../../state/mapModule';
import { AddressMarkerIcon } from './AddressMarkerIcon';
import { getMarkerIds } from './getMarkerIds';
import { PIN_ANCHOR } from './PinIcon';
import { Z_INDEX } from './zIndex';

interface AddressMarkerProps {
  addressId: string;
  /** A press shows the name and address instead of selecting it on the main map. */
  useNativeCallout?: boolean;
}

export function AddressMarkerConnected({
  addressId,
  useNativeCallout: hasCallout,
}: AddressMarkerProps) {
  const { localize } = useIntl();
  const dispatch = useDispatch();
  const address = useSelector(createSelectAddressByAddressId(addressId));
  const isSelected = useSelector(
    (state: State) => selectMapModuleSelectedAddressId(state) === addressId,
  );
  const name = formatAddressName(address);
  const behaviour = hasCallout
    ? { description: localize(formatAddress, address, false), title: name }
    : { onPress: () => dispatch(changeMapModuleSelectedAddressId(addressId)) };
  return (
    <MapMarker
      {...getMarkerIds('address-marker', addressId, isSelected)}
      {...behaviour}
      accessibilityLabel={name}
      anchor={PIN_ANCHOR}
      position={address?.position}
      zIndex={isSelected ? Z_INDEX.SELECTED : Z_INDEX.PLACE}
    >
      <AddressMarkerIcon color={getAddressColor(address)} isSelected={isSelected} />
    </MapMarker>
  );
}
