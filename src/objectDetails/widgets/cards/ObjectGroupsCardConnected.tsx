import { useSelector } from 'react-redux';
import { selectHasViewObjectGroupControlFlag } from '@/account/state/permissions';
import { createSelectObjectGroupNames } from '@/objects/state/groupedObjects';
import { VehiclesIcon } from '@/ui/icons/VehiclesIcon';
import { TitledCard } from '@/ui/layout/TitledCard';
import { TagsRow } from './rows';

export function ObjectGroupsCardConnected({ objectId }: { objectId: string }) {
  const names = useSelector(createSelectObjectGroupNames(objectId));
  if (!useSelector(selectHasViewObjectGroupControlFlag)) return null;
  return (
    <TitledCard testId="object-groups-card" titleKey="mdx_groups">
      <TagsRow Icon={VehiclesIcon} tags={names} />
    </TitledCard>
  );
}
