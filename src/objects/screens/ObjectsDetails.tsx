import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { LicensePlateIcon } from '@/ui/icons/LicensePlateIcon';
import { LocationIcon } from '@/ui/icons/LocationIcon';
import { getStyledCardRows } from '@/ui/layout/getStyledCardRows';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { formatObjectLicensePlate, formatObjectPositionStatus } from '../model/formatObject';
import { isVehicle } from '../model/objectClasses';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';
import { ObjectHeaderConnected } from '../widgets/ObjectHeaderConnected';
import { formatShownDestination, selectObjectTextOptions } from '../widgets/objectTexts';

/** One vehicle or asset: where it is, who drives it and where to. */
export default function ObjectsDetails({ objectId = '' }: { objectId?: string }) {
  const { translate } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const options = useSelector(selectObjectTextOptions);

  const renderRow = (icon: ReactElement<IconProps>, label: string, text: string | undefined) => (
    <StyledCardRow
      icon={<StyledCardRowIcon icon={icon} />}
      label={<StyledCardRowLabel>{translate(label)}</StyledCardRowLabel>}
    >
      <StyledCardRowText numberOfLines={null}>{text}</StyledCardRowText>
    </StyledCardRow>
  );
  return (
    <StyledKeyboardAvoidingView>
      <ObjectHeaderConnected objectId={objectId} />
      <StyledTabContent isScrollView>
        {object && (
          <StyledCard style={{ paddingTop: 10 }}>
            {getStyledCardRows([
              renderRow(
                <LocationIcon />,
                'cvl_position',
                formatObjectPositionStatus(object, options),
              ),
              isVehicle(object) &&
                renderRow(
                  <DestinationIcon />,
                  'cvl_destination',
                  formatShownDestination(object, options),
                ),
              isVehicle(object) && renderRow(<DriversIcon />, 'cvl_driver_name', object.driverName),
              renderRow(
                <LicensePlateIcon />,
                'mdx_vehicle_license_plate',
                formatObjectLicensePlate(object),
              ),
            ])}
          </StyledCard>
        )}
      </StyledTabContent>
    </StyledKeyboardAvoidingView>
  );
}
