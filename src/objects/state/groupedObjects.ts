/*
 * Joins group records, memberships and visible objects into groups with object ids, and finds the
 * objects that have no membership. The data passes through in steps: ids by class, unassigned ids,
 * ids per group, the groups that the assets flag lets through, and finally the sorted list and its
 * split by class. These steps work on ids and not on whole objects, so an update that leaves the
 * id lists unchanged stops at the first step.
 */
import { createSelector } from 'reselect';
import { selectHasAssetsControlFlag } from '@/account/state/permissions';
import { compareStrings } from '@/core/comparators';
import { findRecord, type Records } from '@/core/records';
import { keepSameList } from '@/core/sameList';
import { getObjectIds } from '../model/objectGetters';
import {
  compareObjectGroups,
  formatObjectGroupName,
  isAssetGroup,
  type ObjectGroupWithObjects,
  UNASSIGNED_ASSETS_OBJECT_GROUP_ID,
  UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
} from '../model/objectGroups';
import { selectObjectsDataByAssetClass, selectObjectsDataByVehicleClass } from './enrichedObjects';
import {
  selectObjectGroupObjectsAreKnown,
  selectObjectGroupObjectsData,
} from './objectGroupObjects';
import { _selectObjectGroupsData } from './objectGroups';

// Objects update constantly but are rarely added, removed or reclassified. Stable id lists keep the
// selectors below from recomputing.
const selectAssetIds = createSelector([selectObjectsDataByAssetClass], getObjectIds, keepSameList);
const selectVehicleIds = createSelector(
  [selectObjectsDataByVehicleClass],
  getObjectIds,
  keepSameList,
);

/** The ids of ungrouped objects. Empty until memberships have loaded. */
export const selectUnassignedObjectIdsByClass = createSelector(
  [
    selectAssetIds,
    selectVehicleIds,
    selectObjectGroupObjectsData,
    selectObjectGroupObjectsAreKnown,
  ],
  (assets, vehicles, memberships, areKnown) => {
    // Goes by memberships alone, without a look at the groups, so an object counts as grouped even
    // if its group has no record.
    const grouped = new Set(Object.values(memberships).map(({ objectId }) => objectId));
    // Before loading, the membership data is empty and every object would pass as ungrouped, hence
    // the check of `areKnown`.
    const isUnassigned = (objectId: string) => areKnown && !grouped.has(objectId);
    return { assets: assets.filter(isUnassigned), vehicles: vehicles.filter(isUnassigned) };
  },
);

/** The ids of each group's visible objects, including the pseudo groups for ungrouped objects. */
export const selectObjectIdsByObjectGroupId = createSelector(
  [
    selectAssetIds,
    selectVehicleIds,
    selectObjectGroupObjectsData,
    selectUnassignedObjectIdsByClass,
  ],
  (assets, vehicles, memberships, unassigned): Records<readonly string[]> => {
    // Memberships can name objects that are not in the fleet. If "a" is visible and group 1 has
    // memberships for "a" and "deleted", the group gets only "a".
    const visible = new Set([...assets, ...vehicles]);
    // Both pseudo groups are entered even when they are empty, so a reader finds a list for each
    // of them.
    const groups: Record<string, string[]> = {
      [UNASSIGNED_ASSETS_OBJECT_GROUP_ID]: unassigned.assets,
      [UNASSIGNED_VEHICLES_OBJECT_GROUP_ID]: unassigned.vehicles,
    };
    for (const { objectGroupId, objectId } of Object.values(memberships)) {
      if (!objectGroupId || !objectId || !visible.has(objectId)) continue;
      // The list is created with the first visible member, so a group without one has no entry
      // here. `selectObjectGroupsData` fills that gap with an empty list.
      groups[objectGroupId] ??= [];
      // Adds one id per membership, in the order of the records. Two memberships for the same pair
      // would list the object twice.
      groups[objectGroupId].push(objectId);
    }
    return groups;
  },
);

/** The groups that the user may see, with their objects. */
export const selectObjectGroupsData = createSelector(
  [_selectObjectGroupsData, selectObjectIdsByObjectGroupId, selectHasAssetsControlFlag],
  (groups, objectIds, hasAssets): Records<ObjectGroupWithObjects> =>
    Object.fromEntries(
      Object.entries(groups)
        .filter(([, group]) => hasAssets || !isAssetGroup(group))
        .map(([id, group]) => [id, { ...group, objectIds: objectIds[id] ?? [] }]),
    ),
);

/**
 * `sort` works in place, which is harmless here because `Object.values` has just created the
 * array. Sorting an array taken from another selector would alter that selector's cached result.
 */
export const selectObjectGroupsDataList = createSelector([selectObjectGroupsData], (groups) =>
  Object.values(groups).sort(compareObjectGroups),
);

/**
 * `filter` preserves order, so both lists stay sorted without another sort.
 */
export const selectObjectGroupsDataListByClass = createSelector(
  [selectObjectGroupsDataList],
  (groups) => ({
    assets: groups.filter(isAssetGroup),
    vehicles: groups.filter((group) => !isAssetGroup(group)),
  }),
);

/** An object's group names, sorted. A group that is unnamed or hidden shows as a dash. */
export const createSelectObjectGroupNames = (objectId: string) =>
  createSelector(
    [selectObjectGroupObjectsData, _selectObjectGroupsData, selectHasAssetsControlFlag],
    (memberships, groups, hasAssets): readonly string[] =>
      Object.values(memberships)
        .filter((membership) => membership.objectId === objectId && membership.objectGroupId)
        .map(({ objectGroupId }) => findRecord(groups, objectGroupId))
        .map((group) =>
          formatObjectGroupName(hasAssets || !isAssetGroup(group) ? group : undefined),
        )
        .sort(compareStrings),
  );
