import { useSelector } from 'react-redux';
import { createSelectObjectLabel } from '@/objects/state/objectLabel';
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
  const label = useSelector(createSelectObjectLabel(objectId));
  return (
    <LabelledCardRow
      Icon={VehicleIcon}
      labelKey="mdx_orders_assigned_vehicle"
      showSeparator={showSeparator}
    >
      <StyledCardRowText>{label}</StyledCardRowText>
    </LabelledCardRow>
  );
}
