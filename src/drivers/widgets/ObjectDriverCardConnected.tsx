/*
 * Shows the name and phone rows for the driver assigned to an object. The driver is found through
 * the lookup built from the drivers' own assignments, so co-drivers and inactive drivers do not
 * appear.
 */
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { isAsset } from '@/objects/model/objectClasses';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { TitledCard } from '@/ui/layout/TitledCard';
import { createSelectDriverByObjectId } from '../state/objectDrivers';
import { DriverMobilePhoneElementConnected } from './DriverMobilePhoneElementConnected';
import { DriverNameElementConnected } from './DriverNameElementConnected';

/** The name and phone number of a vehicle's driver. Renders nothing for an asset. */
export function ObjectDriverCardConnected({ objectId }: { objectId: string }) {
  // Undefined when no driver matches. The card is still shown, as both rows accept a missing id.
  const driverId = useSelector(
    (state: State) => createSelectDriverByObjectId(objectId)(state)?.driverId,
  );
  const isAssetObject = useSelector((state: State) =>
    isAsset(createSelectObjectByObjectId(objectId)(state)),
  );
  // Must stay below the selectors, because hooks have to run in the same order on every render.
  if (isAssetObject) return null;
  return (
    <TitledCard testId="object-driver-card" titleKey="cvl_driver">
      <DriverNameElementConnected driverId={driverId} />
      <DriverMobilePhoneElementConnected driverId={driverId} showSeparator />
    </TitledCard>
  );
}
