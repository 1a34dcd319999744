import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { formatObjectLabel } from '@/objects/model/formatObject';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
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
  const { translate } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(objectId));
  return (
    <StyledCardRow
      icon={<StyledCardRowIcon icon={<VehicleIcon />} />}
      label={<StyledCardRowLabel>{translate('mdx_orders_assigned_vehicle')}</StyledCardRowLabel>}
      showSeparator={showSeparator}
    >
      <StyledCardRowText>{formatObjectLabel(object)}</StyledCardRowText>
    </StyledCardRow>
  );
}
