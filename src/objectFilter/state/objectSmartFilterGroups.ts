/*
 * Supplies the search term, rows, title and counter of the group list, chosen by the section in
 * the store. GroupsButtonConnected sets that section before the list opens. Title and counter also
 * follow the visibility flag that the groups screen raises on focus and drops on blur. The rows
 * are memoized and hold translated text, so the intl revision is one of their inputs although the
 * result function ignores it: without it, a language change would leave the old pseudo group name
 * in the cached rows.
 */
import { createSelector } from 'reselect';
import { selectHasAssetsControlFlag } from '@/account/state/permissions';
import type { State } from '@/core/types';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import { OBJECT_SMART_FILTER_SECTIONS } from '@/objects/model/filterChoices';
import {
  filterObjectGroupsByName,
  getObjectSmartObjectGroupCount,
} from '@/objects/model/filterGroups';
import {
  type ObjectGroupWithObjects,
  UNASSIGNED_ASSETS_OBJECT_GROUP_ID,
  UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
} from '@/objects/model/objectGroups';
import {
  selectObjectGroupsDataListByClass,
  selectUnassignedObjectIdsByClass,
} from '@/objects/state/groupedObjects';
import {
  selectObjectSmartFilterAssetGroupSearchTerm,
  selectObjectSmartFilterObjectGroupIds,
  selectObjectSmartFilterObjectGroupsIsVisible,
  selectObjectSmartFilterSection,
  selectObjectSmartFilterVehicleGroupSearchTerm,
} from '@/objects/state/objectSmartFilter';
import { ObjectGroupTypes } from '@/vocabulary/objectGroups';

/**
 * The tests below have different fallbacks. The search term and the rows compare with the vehicles
 * section and otherwise use assets, while the title compares with the assets section and otherwise
 * uses vehicles.
 */
const { ASSETS_SECTION, VEHICLES_SECTION } = OBJECT_SMART_FILTER_SECTIONS;

/** The group list's search term. Vehicle groups and asset groups each have their own. */
export const selectObjectSmartFilterSearchTerm = (state: State): string =>
  selectObjectSmartFilterSection(state) === VEHICLES_SECTION
    ? selectObjectSmartFilterVehicleGroupSearchTerm(state)
    : selectObjectSmartFilterAssetGroupSearchTerm(state);

/** The rows of the group list, ending with the pseudo group for ungrouped objects. */
export const selectObjectSmartFilterObjectGroups = createSelector(
  [
    selectObjectGroupsDataListByClass,
    selectUnassignedObjectIdsByClass,
    selectObjectSmartFilterSection,
    selectObjectSmartFilterSearchTerm,
    selectIntlRevision,
  ],
  (groups, unassigned, section, searchTerm): readonly ObjectGroupWithObjects[] =>
    section === VEHICLES_SECTION
      ? [
          ...filterObjectGroupsByName(groups.vehicles, searchTerm),
          {
            name: translate('cvl_unassigned_group_name'),
            objectGroupId: UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
            objectGroupType: ObjectGroupTypes.VEHICLE,
            objectIds: unassigned.vehicles,
          },
        ]
      : [
          ...filterObjectGroupsByName(groups.assets, searchTerm),
          {
            name: translate('cvl_unassigned_asset_group_name'),
            objectGroupId: UNASSIGNED_ASSETS_OBJECT_GROUP_ID,
            objectGroupType: ObjectGroupTypes.ASSET,
            objectIds: unassigned.assets,
          },
        ],
);

/**
 * The asset title needs both the assets section and the assets permission; without the permission
 * it reads as vehicle groups. It is not memoized, so translate runs on each call and no intl
 * revision is needed as an input.
 */
const selectGroupsTitle = (state: State): string =>
  translate(
    selectObjectSmartFilterSection(state) === ASSETS_SECTION && selectHasAssetsControlFlag(state)
      ? 'cvl_asset_groups'
      : 'cvl_vehicle_groups',
  );

/** The filter screen and its group list share one header. */
export const selectObjectSmartFilterHeaderTitle = (state: State): string =>
  selectObjectSmartFilterObjectGroupsIsVisible(state)
    ? selectGroupsTitle(state)
    : translate('cvl_filter_options');

/**
 * Counts against the complete group lists and not the rows narrowed by the search term, so typing
 * a search does not change the number. GroupsButtonConnected uses the same helper with the same
 * lists and ids, so button and header agree for a section. While the group list is hidden the
 * counter is an empty string.
 */
export const selectObjectSmartFilterHeaderCounter = (state: State): string =>
  selectObjectSmartFilterObjectGroupsIsVisible(state)
    ? getObjectSmartObjectGroupCount(
        selectObjectSmartFilterSection(state),
        selectObjectGroupsDataListByClass(state),
        selectObjectSmartFilterObjectGroupIds(state),
      )
    : '';
