import { useSelector } from 'react-redux';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { createSelectObjectLabel } from '../state/objectLabel';

interface ObjectAssignmentListElementProps {
  objectId: string | null | undefined;
  searchTerm?: string;
}

/** A list row's line that names the associated vehicle or asset. */
export function ObjectAssignmentListElementConnected({
  objectId,
  searchTerm,
}: ObjectAssignmentListElementProps) {
  const label = useSelector(createSelectObjectLabel(objectId));
  return <StyledListItemBodyRow icon={<VehicleIcon />} searchTerm={searchTerm} text={label} />;
}
