/*
 * Assembles the status card of an object from its record, its details, its couplings and the
 * account's settings and permissions. Most of the values pass through getStatusReadings, which
 * returns one optional entry per reading, already in the form that ValueRow takes as props. A list
 * of rows is then built in display order, with a falsy entry wherever a reading or permission is
 * lacking, and getStyledCardRows turns that list into the card's content.
 */
import { useSelector } from 'react-redux';
import { hasObjectDeviceHeartbeatSupportControlFlag } from '@/account/model/recordPermissions';
import {
  selectHasAssetsControlFlag,
  selectHasDeviceHeartbeatConfigurationEnabledControlFlag,
  selectHasDeviceHeartbeatSupportControlFlag,
} from '@/account/state/permissions';
import { selectSettingsData } from '@/account/state/settings';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { isAsset } from '@/objects/model/objectClasses';
import { createSelectActiveCouplingsByObjectIdFormatted } from '@/objects/state/coupledObjects';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { createSelectObjectDetailsByObjectId } from '@/objects/state/objectDetails';
import { AssetIcon } from '@/ui/icons/AssetIcon';
import { DescriptionIcon } from '@/ui/icons/DescriptionIcon';
import { EngineIcon } from '@/ui/icons/EngineIcon';
import { IgnitionIcon } from '@/ui/icons/IgnitionIcon';
import { JerryCanIcon } from '@/ui/icons/JerryCanIcon';
import { OdometerIcon } from '@/ui/icons/OdometerIcon';
import { TruckIcon } from '@/ui/icons/TruckIcon';
import { getStyledCardRows } from '@/ui/layout/getStyledCardRows';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { TitledCard } from '@/ui/layout/TitledCard';
import { toTrimmedString } from '../../model/objectDetails';
import {
  getLowFuelEventThreshold,
  getStatusReadings,
  isTpmsAssetLinkDevice,
} from '../../model/status';
import { ObjectMotionDetectionElementConnected } from './ObjectMotionDetectionElementConnected';
import { TagsRow, ValueRow } from './rows';

/**
 * The account needs both flags. The result is a plain boolean, so useSelector re-renders the card
 * only when the combined answer changes. The row below additionally asks for the object's own
 * heartbeat flag.
 */
const selectHasHeartbeat = (state: State) =>
  selectHasDeviceHeartbeatConfigurationEnabledControlFlag(state) &&
  selectHasDeviceHeartbeatSupportControlFlag(state);

export function ObjectStatusCardConnected({ objectId }: { objectId: string }) {
  const { formatDate, localize } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const details = useSelector(createSelectObjectDetailsByObjectId(objectId));
  const couplings = useSelector(createSelectActiveCouplingsByObjectIdFormatted(objectId));
  // The threshold is worked out from the settings during render and handed to getStatusReadings,
  // so a change of settings reaches the fuel reading without a new fuel value.
  const lowFuelThreshold = getLowFuelEventThreshold(useSelector(selectSettingsData));
  const hasAssets = useSelector(selectHasAssetsControlFlag);
  const hasHeartbeat = useSelector(selectHasHeartbeat);

  // The readings are spread into ValueRow, so a field added to one of them becomes a prop of the
  // row. AdBlue has no row of its own: it is placed beside the fuel level and is not shown when
  // fuel is missing.
  const readings = localize(getStatusReadings, object, details, lowFuelThreshold);
  const { adblue, deviceBattery, engineHours, fuel, ignition, odometer } = readings;
  // Built ahead of the list because it shares a split row with either the ignition or the device
  // battery. Without an odometer reading the partner stands alone in that row, and with neither
  // partner the odometer is not shown.
  const odometerRow = odometer && (
    <ValueRow {...odometer} Icon={OdometerIcon} labelKey="cvl_odometer" />
  );
  // Steers two rows. An asset may get the motion detection switch, unless it is a TPMS asset link
  // device, and its couplings are labelled as a coupled vehicle; for other objects the same tags
  // are labelled as coupled assets. The description row depends on nothing, so it is present even
  // while the details are still undefined.
  const isAssetObject = isAsset(object);
  return (
    <TitledCard testId="object-status-card" titleKey="cvl_status">
      {getStyledCardRows([
        ignition && (
          <StyledSplitCardContainer>
            <ValueRow {...ignition} Icon={IgnitionIcon} labelKey="cvl_ignition" />
            {odometerRow}
          </StyledSplitCardContainer>
        ),
        deviceBattery && (
          <StyledSplitCardContainer>
            {odometerRow}
            <ValueRow {...deviceBattery} labelKey="cvl_device_battery" />
          </StyledSplitCardContainer>
        ),
        fuel && (
          <StyledSplitCardContainer>
            <ValueRow {...fuel} Icon={JerryCanIcon} labelKey="mdx_fuel_level" />
            {adblue && <ValueRow {...adblue} labelKey="cvl_adblue_level" />}
          </StyledSplitCardContainer>
        ),
        engineHours && <ValueRow {...engineHours} Icon={EngineIcon} labelKey="cvl_engine-hours" />,
        isAssetObject && !isTpmsAssetLinkDevice(details) && (
          <ObjectMotionDetectionElementConnected objectId={objectId} />
        ),
        hasAssets && (
          <TagsRow
            Icon={isAssetObject ? TruckIcon : AssetIcon}
            labelKey={isAssetObject ? 'cvl_coupled_vehicle' : 'cvl_coupled_assets'}
            tags={couplings}
          />
        ),
        hasHeartbeat && hasObjectDeviceHeartbeatSupportControlFlag(object) && (
          <ValueRow
            labelKey="cvl_last_update_from_device"
            text={formatDate(toTrimmedString(details?.lastReceivedMessageTime))}
          />
        ),
        <ValueRow
          Icon={DescriptionIcon}
          key="description"
          labelKey="cvl_additional_information"
          text={toTrimmedString(details?.description)}
        />,
      ])}
    </TitledCard>
  );
}
