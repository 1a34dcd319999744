/*
 * Shows the groups of an object as tags, provided the account may view groups. The load status
 * goes along with the names, so the row can tell an empty list from one that has not loaded.
 */
import { useSelector } from 'react-redux';
import { selectHasViewObjectGroupControlFlag } from '@/account/state/permissions';
import { createSelectObjectGroupNames } from '@/objects/state/groupedObjects';
import { selectObjectGroupsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { VehiclesIcon } from '@/ui/icons/VehiclesIcon';
import { TitledCard } from '@/ui/layout/TitledCard';
import { TagsRow } from './rows';

export function ObjectGroupsCardConnected({ objectId }: { objectId: string }) {
  const names = useSelector(createSelectObjectGroupNames(objectId));
  const status = useSelector(selectObjectGroupsLoadStatus);
  // The hook inside the condition still runs on every render, since no return precedes it.
  if (!useSelector(selectHasViewObjectGroupControlFlag)) return null;
  return (
    <TitledCard testId="object-groups-card" titleKey="mdx_groups">
      <TagsRow Icon={VehiclesIcon} status={status} tags={names} />
    </TitledCard>
  );
}
