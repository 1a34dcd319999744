import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import {
  formatObjectLicensePlate,
  formatObjectPositionStatus,
  formatShownDestination,
} from '@/objects/model/formatObject';
import { isVehicle } from '@/objects/model/objectClasses';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { selectObjectTextOptions } from '@/objects/state/objectTextOptions';
import { NoObjectData } from '@/objects/widgets/NoObjectData';
import { ObjectPositionStatusIcon } from '@/objects/widgets/ObjectPositionStatusIcon';
import { useTheme } from '@/theme/ThemeContext';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { LicensePlateIcon } from '@/ui/icons/LicensePlateIcon';
import { getStyledCardRows } from '@/ui/layout/getStyledCardRows';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';

function ObjectCard({ object }: { object: EnrichedObject }) {
  const { translate } = useIntl();
  const { cardIconFillColor, cardIconHeight } = useTheme();
  const options = useSelector(selectObjectTextOptions);

  const renderRow = (icon: ReactNode, label: string, text: string | undefined) => (
    <StyledCardRow icon={icon} label={<StyledCardRowLabel>{translate(label)}</StyledCardRowLabel>}>
      <StyledCardRowText numberOfLines={null}>{text}</StyledCardRowText>
    </StyledCardRow>
  );
  return (
    <StyledCard style={{ paddingTop: 10 }}>
      {getStyledCardRows([
        renderRow(
          <ObjectPositionStatusIcon
            colors={{
              drivingDirectionIconFill: cardIconFillColor,
              parkingInactiveIconFill: cardIconFillColor,
            }}
            object={object}
            size={cardIconHeight}
          />,
          'cvl_position',
          formatObjectPositionStatus(object, options),
        ),
        isVehicle(object) &&
          renderRow(
            <StyledCardRowIcon icon={<DestinationIcon />} />,
            'cvl_destination',
            formatShownDestination(object, options),
          ),
        isVehicle(object) &&
          renderRow(
            <StyledCardRowIcon icon={<DriversIcon />} />,
            'cvl_driver_name',
            object.driverName,
          ),
        renderRow(
          <StyledCardRowIcon icon={<LicensePlateIcon />} />,
          'mdx_vehicle_license_plate',
          formatObjectLicensePlate(object),
        ),
      ])}
    </StyledCard>
  );
}

export function ObjectDetailsTabDetail({ objectId }: { objectId: string }) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  return (
    <StyledTabContent isScrollView testId="objects-details-tab-detail">
      {object ? <ObjectCard object={object} /> : <NoObjectData />}
    </StyledTabContent>
  );
}
