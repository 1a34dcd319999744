import { useSelector } from 'react-redux';
import { selectHasCurrentPositionControlFlag } from '@/account/state/rights';
import type { State } from '@/core/types';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { formatObjectDestination } from '../../model/formatObject';
import { shouldHideObjectDestination } from '../../model/stealth';
import { createSelectObjectByObjectId } from '../../state/enrichedObjects';

export function selectDestinationText(state: State, objectId: string): string {
  const object = createSelectObjectByObjectId(objectId)(state);
  return shouldHideObjectDestination(object)
    ? HTML_ENTITIES.MDASH
    : formatObjectDestination(object, selectHasCurrentPositionControlFlag(state));
}

interface ObjectDestinationLineProps {
  objectId: string;
  searchTerm?: string;
}

/** When a vehicle arrives, and where. */
export function ObjectDestinationLineConnected({
  objectId,
  searchTerm,
}: ObjectDestinationLineProps) {
  const text = useSelector((state: State) => selectDestinationText(state, objectId));
  return <StyledListItemBodyRow icon={<DestinationIcon />} searchTerm={searchTerm} text={text} />;
}
