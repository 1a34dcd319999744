import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { formatObjectDestination } from '@/objects/model/formatObject';
import { isAsset } from '@/objects/model/objectClasses';
import { shouldHideObjectDestination } from '@/objects/model/stealth';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { selectObjectTextOptions } from '@/objects/state/objectTextOptions';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { type ObjectPlaceRowProps, useObjectPlaceControls } from './useObjectPlaceControls';

/** Renders nothing without a destination that may be shown. */
export function ObjectDestinationElementConnected(props: ObjectPlaceRowProps) {
  const { localize, translate } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(props.objectId));
  const { hasCurrentPosition } = useSelector(selectObjectTextOptions);
  const isHidden = shouldHideObjectDestination(object) || isAsset(object);
  const text = isHidden ? '' : localize(formatObjectDestination, object, hasCurrentPosition, '');
  const controls = useObjectPlaceControls('vehicleDestination', {
    ...props,
    description: text,
    position: text ? object?.destinationPosition : undefined,
  });
  if (!text) return null;
  return (
    <StyledCardRow
      controls={controls}
      icon={<StyledCardRowIcon icon={<DestinationIcon />} />}
      label={<StyledCardRowLabel>{translate('cvl_destination')}</StyledCardRowLabel>}
      showSeparator={props.showSeparator}
    >
      <StyledCardRowText numberOfLines={null}>{text}</StyledCardRowText>
    </StyledCardRow>
  );
}
