import { useIntl } from '@/intl/model/useIntl';
import { ObjectAssignmentElementConnected } from '@/map/widgets/position/ObjectAssignmentElementConnected';
import { ObjectDestinationElementConnected } from '@/map/widgets/position/ObjectDestinationElementConnected';
import { ObjectPositionElementConnected } from '@/map/widgets/position/ObjectPositionElementConnected';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import { getObjectIdFromDriver } from '../../model/drivers';
import { formatDriverRole } from '../../model/formatDriver';
import { useDriver } from '../useDriver';

export function DriverObjectCardConnected({ driverId }: { driverId: string }) {
  const { localize } = useIntl();
  const driver = useDriver(driverId);
  const objectId = getObjectIdFromDriver(driver);
  const role = localize(formatDriverRole, driver, '');
  return (
    <TitledCard testId="driver-object-card" titleKey="mdx_vehicle">
      <ObjectAssignmentElementConnected objectId={objectId} />
      {objectId !== '' && (
        <>
          <ObjectPositionElementConnected objectId={objectId} showSeparator />
          <ObjectDestinationElementConnected objectId={objectId} showSeparator />
        </>
      )}
      {role !== '' && (
        <LabelledCardRow labelKey="cvl_driver_details_assignment_role" showSeparator>
          <StyledCardRowText>{role}</StyledCardRowText>
        </LabelledCardRow>
      )}
    </TitledCard>
  );
}
