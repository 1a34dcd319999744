import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { filterDriversByObjectId } from '@/drivers/model/drivers';
import { driversResource, requestDrivers, selectDriversData } from '@/drivers/state/drivers';
import { DriverMobilePhoneElementConnected } from '@/drivers/widgets/DriverMobilePhoneElementConnected';
import { useIntl } from '@/intl/model/useIntl';
import { ObjectAssignmentElementConnected } from '@/map/widgets/position/ObjectAssignmentElementConnected';
import { ObjectPositionElementConnected } from '@/map/widgets/position/ObjectPositionElementConnected';
import { requestObjectByObjectId } from '@/objects/state/objects';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { OrderCardRow } from './OrderCardRow';

/** A push notification can open an order before any screen has loaded the fleet. */
function useVehicleData(objectId: string): void {
  const dispatch = useDispatch();
  const areDriversKnown = useSelector(driversResource.selectIsKnown);
  useEffect(() => {
    dispatch(requestObjectByObjectId(objectId));
  }, [dispatch, objectId]);
  useEffect(() => {
    if (!areDriversKnown) dispatch(requestDrivers());
  }, [areDriversKnown, dispatch]);
}

export function OrderObjectCard({ objectId, orderId }: { objectId: string; orderId: string }) {
  const { translate } = useIntl();
  const [driver] = filterDriversByObjectId(objectId, useSelector(selectDriversData));
  useVehicleData(objectId);
  return (
    <StyledCard testId="order-vehicle-card">
      <StyledCardHeader>{translate('mdx_vehicle')}</StyledCardHeader>
      <ObjectAssignmentElementConnected objectId={objectId} />
      {objectId !== '' && (
        <ObjectPositionElementConnected objectId={objectId} orderId={orderId} showSeparator />
      )}
      <OrderCardRow
        icon={<StyledCardRowIcon icon={<DriversIcon />} />}
        labelKey="mdx_orders_current_driver"
        showSeparator
        text={driver?.name}
      />
      <DriverMobilePhoneElementConnected driverId={driver?.driverId ?? ''} showSeparator />
    </StyledCard>
  );
}
