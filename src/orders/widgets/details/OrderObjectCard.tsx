import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { filterDriversByObjectId } from '@/drivers/model/drivers';
import { driversResource, selectDriversData } from '@/drivers/state/drivers';
import { DriverMobilePhoneElementConnected } from '@/drivers/widgets/DriverMobilePhoneElementConnected';
import { ObjectAssignmentElementConnected } from '@/map/widgets/position/ObjectAssignmentElementConnected';
import { ObjectPositionElementConnected } from '@/map/widgets/position/ObjectPositionElementConnected';
import { requestObjectByObjectId } from '@/objects/state/objects';
import { useResources } from '@/sync/widgets/useResources';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';

/** A push notification can open an order before any screen has loaded the fleet. */
function useVehicleData(objectId: string): void {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(requestObjectByObjectId(objectId));
  }, [dispatch, objectId]);
  useResources([driversResource], { reuse: true });
}

export function OrderObjectCard({ objectId, orderId }: { objectId: string; orderId: string }) {
  const [driver] = filterDriversByObjectId(objectId, useSelector(selectDriversData));
  useVehicleData(objectId);
  return (
    <TitledCard testId="order-vehicle-card" titleKey="mdx_vehicle">
      <ObjectAssignmentElementConnected objectId={objectId} />
      {objectId !== '' && (
        <ObjectPositionElementConnected objectId={objectId} orderId={orderId} showSeparator />
      )}
      <LabelledCardRow Icon={DriversIcon} labelKey="mdx_orders_current_driver" showSeparator>
        <StyledCardRowText>{driver?.name}</StyledCardRowText>
      </LabelledCardRow>
      <DriverMobilePhoneElementConnected driverId={driver?.driverId ?? ''} showSeparator />
    </TitledCard>
  );
}
