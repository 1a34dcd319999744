import { useSelector } from 'react-redux';
import { formatObjectLabel } from '@/objects/model/formatObject';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';

interface ObjectAssignmentElementProps {
  objectId: string | null | undefined;
  showSeparator?: boolean;
}

/** The card row that names the vehicle of a driver or an order. */
export function ObjectAssignmentElementConnected({
  objectId,
  showSeparator,
}: ObjectAssignmentElementProps) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  return (
    <LabelledCardRow
      Icon={VehicleIcon}
      labelKey="mdx_orders_assigned_vehicle"
      showSeparator={showSeparator}
    >
      <StyledCardRowText>{formatObjectLabel(object)}</StyledCardRowText>
    </LabelledCardRow>
  );
}
