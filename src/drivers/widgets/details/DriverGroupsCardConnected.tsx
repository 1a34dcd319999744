import { useSelector } from 'react-redux';
import { selectHasViewDriverGroupControlFlag } from '@/account/state/permissions';
import { DriversGroupIcon } from '@/ui/icons/DriversGroupIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { TagList } from '@/ui/layout/TagList';
import { TitledCard } from '@/ui/layout/TitledCard';
import {
  createSelectDriverGroupNames,
  selectDriverGroupsLoadStatus,
} from '../../state/groupedDrivers';

export function DriverGroupsCardConnected({ driverId }: { driverId: string }) {
  const isAllowed = useSelector(selectHasViewDriverGroupControlFlag);
  const names = useSelector(createSelectDriverGroupNames(driverId));
  const status = useSelector(selectDriverGroupsLoadStatus);
  if (!isAllowed) return null;
  return (
    <TitledCard testId="driver-groups-card" titleKey="mdx_groups">
      <LabelledCardRow Icon={DriversGroupIcon}>
        <TagList status={status} tags={names} />
      </LabelledCardRow>
    </TitledCard>
  );
}
