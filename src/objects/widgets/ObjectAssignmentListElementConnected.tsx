import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { formatObjectLabel } from '../model/formatObject';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';

interface ObjectAssignmentListElementProps {
  objectId: string | null | undefined;
  searchTerm?: string;
}

/** A list row's line that names the associated vehicle or asset. */
export function ObjectAssignmentListElementConnected({
  objectId,
  searchTerm,
}: ObjectAssignmentListElementProps) {
  // Only the label, so that the line does not re-render as the vehicle moves.
  const label = useSelector((state: State) =>
    formatObjectLabel(createSelectObjectByObjectId(objectId)(state)),
  );
  return <StyledListItemBodyRow icon={<VehicleIcon />} searchTerm={searchTerm} text={label} />;
}
