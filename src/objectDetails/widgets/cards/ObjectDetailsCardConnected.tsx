/*
 * Lists the master data of one object: name, number, licence plate, registration date and, for
 * some classes, asset type and VIN. It merges two store entries, since the registration date and
 * the VIN come from the details and everything else from the object, and each may arrive without
 * the other.
 */
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import {
  formatObjectClass,
  formatObjectLicensePlate,
  formatObjectName,
  formatObjectNumber,
} from '@/objects/model/formatObject';
import { isAsset, isTpmsAsset, isVehicle } from '@/objects/model/objectClasses';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { createSelectObjectDetailsByObjectId } from '@/objects/state/objectDetails';
import { AssetIcon } from '@/ui/icons/AssetIcon';
import { LicensePlateIcon } from '@/ui/icons/LicensePlateIcon';
import { TrailerIcon } from '@/ui/icons/TrailerIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { TitledCard } from '@/ui/layout/TitledCard';
import { formatRegistrationDate, toTrimmedString } from '../../model/objectDetails';
import { ValueRow } from './rows';

export function ObjectDetailsCardConnected({ objectId }: { objectId: string }) {
  const { localize } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const details = useSelector(createSelectObjectDetailsByObjectId(objectId));
  // The vehicle icon is also the fallback while the object is unknown. The trailer icon takes
  // precedence over both in the first row.
  const ClassIcon = isAsset(object) ? AssetIcon : VehicleIcon;
  const number = formatObjectNumber(object);
  // The class decides where the number goes: a vehicle has it on a row of its own, an asset shares
  // the row with its type, and an object that is neither gets no number row. Plate and
  // registration date are shown for all, and the VIN is tied to isTpmsAsset.
  return (
    <TitledCard testId="object-details-card" titleKey="mdx_details">
      <ValueRow
        Icon={isTpmsAsset(object) ? TrailerIcon : ClassIcon}
        labelKey="mdx_name"
        text={formatObjectName(object)}
      />
      {isVehicle(object) && <ValueRow labelKey="mdx_number" showSeparator text={number} />}
      {isAsset(object) && (
        <StyledSplitCardContainer showSeparator>
          <ValueRow labelKey="mdx_number" text={number} />
          <ValueRow labelKey="cvl_asset-type" text={localize(formatObjectClass, object)} />
        </StyledSplitCardContainer>
      )}
      <StyledSplitCardContainer showSeparator>
        <ValueRow
          Icon={LicensePlateIcon}
          labelKey="mdx_vehicle_license_plate"
          text={formatObjectLicensePlate(object)}
        />
        <ValueRow
          labelKey="cvl_registration_date"
          text={localize(formatRegistrationDate, details)}
        />
      </StyledSplitCardContainer>
      {isTpmsAsset(object) && (
        <ValueRow labelKey="cvl_vin" showSeparator text={toTrimmedString(details?.vin)} />
      )}
    </TitledCard>
  );
}
