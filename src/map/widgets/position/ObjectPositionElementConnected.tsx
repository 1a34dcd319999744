import { useSelector } from 'react-redux';
import { formatLocationOrFallbackToShortPosition } from '@/addresses/model/formatPlace';
import { useIntl } from '@/intl/model/useIntl';
import { formatObjectPositionStatus } from '@/objects/model/formatObject';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { selectObjectTextOptions } from '@/objects/state/objectTextOptions';
import { ObjectPositionStatusIcon } from '@/objects/widgets/ObjectPositionStatusIcon';
import { useTheme } from '@/theme/ThemeContext';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { type ObjectPlaceRowProps, useObjectPlaceControls } from './useObjectPlaceControls';

export function ObjectPositionElementConnected(props: ObjectPlaceRowProps) {
  const { cardIconFillColor } = useTheme();
  const { localize, translate } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(props.objectId));
  const options = useSelector(selectObjectTextOptions);
  const controls = useObjectPlaceControls('vehiclePosition', {
    ...props,
    // Not `formatObjectPlace`: it may return the name of a saved address, which no other app should get.
    description: localize(
      formatLocationOrFallbackToShortPosition,
      object?.locationDescription,
      object?.positionDescription,
    ),
    position: options.hasCurrentPosition ? object?.position : undefined,
  });
  return (
    <StyledCardRow
      controls={controls}
      icon={
        <ObjectPositionStatusIcon
          colors={{
            drivingDirectionIconFill: cardIconFillColor,
            parkingInactiveIconFill: cardIconFillColor,
          }}
          object={object}
          size="22"
        />
      }
      label={<StyledCardRowLabel>{translate('cvl_position')}</StyledCardRowLabel>}
      showSeparator={props.showSeparator}
    >
      <StyledCardRowText numberOfLines={null}>
        {formatObjectPositionStatus(object, options)}
      </StyledCardRowText>
    </StyledCardRow>
  );
}
