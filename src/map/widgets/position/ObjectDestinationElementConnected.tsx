import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { formatObjectDestination } from '@/objects/model/formatObject';
import { isAsset } from '@/objects/model/objectClasses';
import { shouldHideObjectDestination } from '@/objects/model/stealth';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { selectObjectTextOptions } from '@/objects/state/objectTextOptions';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { type ObjectPlaceRowProps, useObjectPlaceControls } from './useObjectPlaceControls';

/** Renders nothing without a destination that may be shown. */
export function ObjectDestinationElementConnected(props: ObjectPlaceRowProps) {
  const { localize } = useIntl();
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
    <LabelledCardRow
      controls={controls}
      Icon={DestinationIcon}
      labelKey="cvl_destination"
      showSeparator={props.showSeparator}
    >
      <StyledCardRowText numberOfLines={null}>{text}</StyledCardRowText>
    </LabelledCardRow>
  );
}
