import { PickList, type PickListState } from '@/ui/filters/PickList';
import { VehiclesIcon } from '@/ui/icons/VehiclesIcon';
import { formatObjectGroupName, type ObjectGroupWithObjects } from '../../model/objectGroups';

interface ObjectGroupsFilterListProps extends PickListState {
  objectGroups: readonly ObjectGroupWithObjects[];
  onChangeSelectedObjectGroupIds?: (objectGroupId: string) => void;
  selectedObjectGroupIds?: readonly string[];
}

const getText = (group: ObjectGroupWithObjects): string =>
  `${formatObjectGroupName(group)} (${group.objectIds.length})`;

/** A group picker that shows each group's object count. */
export const ObjectGroupsFilterList = ({
  objectGroups,
  onChangeSelectedObjectGroupIds,
  selectedObjectGroupIds,
  ...state
}: ObjectGroupsFilterListProps) => (
  <PickList
    {...state}
    getId={({ objectGroupId }) => objectGroupId ?? ''}
    getText={getText}
    items={objectGroups}
    noDataIcon={VehiclesIcon}
    noDataStringCode="cvl_no_groups_available"
    onPick={onChangeSelectedObjectGroupIds}
    selectedIds={selectedObjectGroupIds}
    testId="checkbox-object-groups-list-item"
  />
);
