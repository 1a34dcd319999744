import { createSelector } from 'reselect';
import { getCounterIfFiltered } from '@/core/lists';
import { filterObjectGroupsByName } from '@/objects/model/filterGroups';
import { selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import { selectObjectGroupsDataList } from '@/objects/state/groupedObjects';
import { createSelectObjectsToPick } from '@/objects/state/objectsToPick';
import {
  selectObjectGroupsSearchTerm,
  selectObjectsSearchTerm,
  selectSelectedObjectGroupIds,
  selectSelectedObjectIds,
} from './standstillsSmartFilter';

const getCounter = (selectedIds: readonly string[], all: readonly unknown[]): string =>
  getCounterIfFiltered(selectedIds.length, all.length);

export const selectStandstillsSmartFilterObjects =
  createSelectObjectsToPick(selectObjectsSearchTerm);

export const selectStandstillsSmartFilterObjectGroups = createSelector(
  [selectObjectGroupsDataList, selectObjectGroupsSearchTerm],
  (groups, searchTerm) => filterObjectGroupsByName(groups, searchTerm),
);

export const selectObjectsFilterCounter = createSelector(
  [selectSelectedObjectIds, selectObjectsDataValues],
  getCounter,
);

export const selectObjectGroupsFilterCounter = createSelector(
  [selectSelectedObjectGroupIds, selectObjectGroupsDataList],
  getCounter,
);
