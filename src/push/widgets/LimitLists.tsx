/*
 * Connects the pickers for vehicles and for vehicle groups to the store. Both share one search
 * term from the push settings state, while the selection and its toggle handler come from the
 * parent, so no choice is kept here. Items in the stored limit are moved to the front before a
 * list is shown.
 */
import { useDispatch, useSelector } from 'react-redux';
import { filterObjectGroupsByName } from '@/objects/model/filterGroups';
import { selectObjectGroupsDataList } from '@/objects/state/groupedObjects';
import {
  selectObjectGroupsLoadStatus,
  selectObjectsLoadStatus,
} from '@/objects/state/objectsLoadStatus';
import { createSelectObjectsToPick } from '@/objects/state/objectsToPick';
import { ObjectGroupsFilterList } from '@/objects/widgets/pick/ObjectGroupsFilterList';
import { ObjectsFilterList } from '@/objects/widgets/pick/ObjectsFilterList';
import {
  changeSearchTerm,
  selectPushNotificationSettingsSearchTerm,
} from '../state/pushNotificationSettings';

interface LimitListProps {
  onToggle: (id: string) => void;
  selectedIds: readonly string[];
  /** Listed first. These are not the selection, so that a press does not move its row. */
  storedIds: readonly string[];
}

/**
 * Two filter passes keep the given order within each part: items a, b, c, d with stored ids d, b
 * give b, d, a, c. A stored id without an item is ignored.
 */
function storedFirst<Item>(
  items: readonly Item[],
  storedIds: readonly string[],
  getId: (item: Item) => unknown,
) {
  const ids = new Set<unknown>(storedIds);
  return [
    ...items.filter((item) => ids.has(getId(item))),
    ...items.filter((item) => !ids.has(getId(item))),
  ];
}

function useSearch() {
  const dispatch = useDispatch();
  return {
    onChangeSearchTerm: (searchTerm: string) => dispatch(changeSearchTerm(searchTerm)),
    searchTerm: useSelector(selectPushNotificationSettingsSearchTerm),
  };
}

/**
 * Created once for the module. A selector made during render would be a new function each time and
 * could not reuse an earlier result.
 */
const selectObjects = createSelectObjectsToPick(selectPushNotificationSettingsSearchTerm);

export function ObjectsLimitList({ onToggle, selectedIds, storedIds }: LimitListProps) {
  const objects = useSelector(selectObjects);
  return (
    <ObjectsFilterList
      {...useSearch()}
      objects={storedFirst(objects, storedIds, ({ objectId }) => objectId)}
      onChangeSelectedObjectIds={onToggle}
      selectedObjectIds={selectedIds}
      status={useSelector(selectObjectsLoadStatus)}
    />
  );
}

export function ObjectGroupsLimitList({ onToggle, selectedIds, storedIds }: LimitListProps) {
  // Kept in a variable because the term is also needed to filter the groups, which happens here
  // and not in a selector.
  const search = useSearch();
  const groups = filterObjectGroupsByName(
    useSelector(selectObjectGroupsDataList),
    search.searchTerm,
  );
  return (
    <ObjectGroupsFilterList
      {...search}
      objectGroups={storedFirst(groups, storedIds, ({ objectGroupId }) => objectGroupId)}
      onChangeSelectedObjectGroupIds={onToggle}
      selectedObjectGroupIds={selectedIds}
      status={useSelector(selectObjectGroupsLoadStatus)}
    />
  );
}
