import { useSelector } from 'react-redux';
import { getAddressColor } from '@/addresses/model/addresses';
import { selectAddressesData } from '@/addresses/state/addresses';
import { findRecord } from '@/core/records';
import { useIntl } from '@/intl/model/useIntl';
import { AddressMarkerIcon } from '@/map/widgets/markers/AddressMarkerIcon';
import { getMarkerIds } from '@/map/widgets/markers/getMarkerIds';
import { PIN_ANCHOR, PinIcon } from '@/map/widgets/markers/PinIcon';
import { MapMarker } from '@/platform/map/MapMarker';
import { useTheme } from '@/theme/ThemeContext';
import type { Order } from '@/vocabulary/orders';
import { formatOrderDestination, formatOrderTitle } from '../../model/formatOrder';

/** Marks an order's destination, in the address's colour if it is a saved one. */
export function OrderMarker({ order, orderId }: { order: Order; orderId: string }) {
  const { addressIconFillColor } = useTheme();
  const { localize } = useIntl();
  const addresses = useSelector(selectAddressesData);
  const address = findRecord(addresses, order.destinationAddress?.addressId);
  const title = localize(formatOrderTitle, order);
  return (
    <MapMarker
      {...getMarkerIds('order-marker', orderId)}
      accessibilityLabel={title}
      anchor={PIN_ANCHOR}
      description={localize(formatOrderDestination, order, addresses)}
      position={order.destinationAddress?.position}
      title={title}
    >
      {address ? (
        <AddressMarkerIcon color={getAddressColor(address)} />
      ) : (
        <PinIcon fill={addressIconFillColor} />
      )}
    </MapMarker>
  );
}
