import { AddressHeaderConnected } from '@/addresses/widgets/AddressHeaderConnected';
import { LocationHeaderConnected } from '@/map/widgets/overlays/LocationHeader';
import type { ScreenProps } from '@/navigation/model/params';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { OrderHeaderConnected } from '@/orders/widgets/OrderHeaderConnected';
import { StandstillHeaderConnected } from '@/standstills/widgets/StandstillHeaderConnected';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { StyledStreetView } from '../widgets/StyledStreetView';

type StreetViewProps = ScreenProps<'streetView'>;

/** The header of the record that the place belongs to. An order takes precedence over its vehicle. */
function SubjectHeader(ids: Omit<StreetViewProps, 'position'>) {
  if (ids.orderId) return <OrderHeaderConnected orderId={ids.orderId} />;
  if (ids.addressId) return <AddressHeaderConnected addressId={ids.addressId} />;
  if (ids.standstillId) return <StandstillHeaderConnected standstillId={ids.standstillId} />;
  if (ids.locationId || ids.pointOnMapId) return <LocationHeaderConnected {...ids} />;
  return <ObjectHeaderConnected objectId={ids.objectId} />;
}

export default function StreetView({ position, ...ids }: StreetViewProps) {
  return (
    <StyledSafeAreaView>
      <SubjectHeader {...ids} />
      <StyledStreetView latitude={position.latitude} longitude={position.longitude} />
    </StyledSafeAreaView>
  );
}
