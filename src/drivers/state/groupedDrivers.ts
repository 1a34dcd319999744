/*
 * Joins driver groups with their members and the drivers. The index from driver id to group ids is
 * built once from the membership data and feeds both the group list and the names per driver. The
 * group list is in turn narrowed by the search term of the group filter screen.
 */
import { createSelector } from 'reselect';
import { compareStrings } from '@/core/comparators';
import { keepEqual } from '@/core/keepEqual';
import { selectJoinedStatus } from '@/core/resource/loadStatus';
import { createTextTest } from '@/core/search';
import type { State } from '@/core/types';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { selectIntlRevision } from '@/intl/state/intl';
import {
  getDriverGroupIdsByDriverId,
  getDriverGroupName,
  getDriverGroupsList,
} from '../model/driverGroups';
import { driverGroupDriversResource, selectDriverGroupDriversData } from './driverGroupDrivers';
import { driverGroupsResource, selectDriverGroupsData } from './driverGroups';
import { driversResource, selectDriversDataValues } from './drivers';
import { selectDriversSmartFilterDriverGroupSearchTerm } from './driversSmartFilter';

/** The status of the groups and their members. */
export const selectDriverGroupsLoadStatus = (state: State) =>
  selectJoinedStatus(state, [driverGroupsResource, driverGroupDriversResource, driversResource]);

export const selectDriverGroupIdsByDriverId = createSelector(
  [selectDriverGroupDriversData],
  getDriverGroupIdsByDriverId,
);

/**
 * The language revision is an input so that the list is rebuilt when it changes, even if the data
 * stays the same.
 */
export const selectDriverGroupsDataList = createSelector(
  [
    selectDriverGroupsData,
    selectDriverGroupIdsByDriverId,
    selectDriversDataValues,
    selectIntlRevision,
  ],
  getDriverGroupsList,
  keepEqual,
);

/** The groups that match the search on the group filter screen. */
export const selectDriversSmartFilterDriverGroups = createSelector(
  [selectDriverGroupsDataList, selectDriversSmartFilterDriverGroupSearchTerm],
  (groups, searchTerm) => {
    // Built once per search term and then reused for all groups.
    const matches = createTextTest(searchTerm);
    return groups.filter(({ name }) => matches(name));
  },
);

/**
 * Each call creates a selector with its own cache, so keep the result instead of creating it on
 * every render. A driver without groups gets an empty list, and a group without a name shows as a
 * dash. `map` makes a new array, so sorting in place leaves the state untouched.
 */
export const createSelectDriverGroupNames = (driverId: string) =>
  createSelector(
    [(state: State) => selectDriverGroupIdsByDriverId(state).get(driverId), selectDriverGroupsData],
    (groupIds, groups) =>
      (groupIds ?? [])
        .map((groupId) => getDriverGroupName(groups[groupId]) || HTML_ENTITIES.MDASH)
        .sort(compareStrings),
  );
