import { createSelector } from 'reselect';
import {
  selectHasAssetsControlFlag,
  selectHasViewObjectEventsControlFlag,
  selectHasViewTpmsDataControlFlag,
} from '@/account/state/permissions';
import { omit } from '@/core/records';
import { getSelectedSorting } from '@/core/sorting';
import type { State } from '@/core/types';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import {
  INITIAL_STATE_BY_MODULE,
  type ListAppearances,
  OBJECT_SMART_FILTER_LIST_APPEARANCES_DEFAULTS,
  OBJECT_SMART_FILTER_SECTIONS,
  OBJECT_SMART_FILTER_SORTINGS,
  OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
  type ObjectFilterChoices,
} from '../model/filterChoices';

const { ASSETS_SECTION, VEHICLES_SECTION } = OBJECT_SMART_FILTER_SECTIONS;

/** Which objects the map and the objects tab show, and how. */
const filter = createModuleFilter<ObjectFilterChoices>({
  name: 'objectSmartFilter',
  moduleNames: [NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE, NAVIGATOR_MODULE_NAMES.MAP_MODULE],
  initialChoices: INITIAL_STATE_BY_MODULE,
  cache: { scope: 'user' },
});

export const objectSmartFilterSlice = filter.slice;

export const changeObjectSmartFilterFilters = filter.createFlagToggle('filters', 'CHANGE_FILTER');
export const changeObjectSmartFilterListAppearance = filter.createFlagToggle(
  'listAppearances',
  'CHANGE_LIST_APPEARANCE',
);
export const changeObjectGroupIds = filter.createListToggle('objectGroupIds');
/** Searches the groups of the open section. */
export const changeSearchTerm = filter.createAction(
  'CHANGE_SEARCH_TERM',
  (searchTerm: string) => ({ searchTerm }),
  ({ section }, { searchTerm }) =>
    section === VEHICLES_SECTION
      ? { vehicleGroupSearchTerm: searchTerm }
      : { assetGroupSearchTerm: searchTerm },
);
const changeSection = filter.createChange('section');
export const changeSectionAssets = () => changeSection(ASSETS_SECTION);
export const changeSectionVehicles = () => changeSection(VEHICLES_SECTION);
export const changeSelectedSorting = filter.createSortingChange(
  OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
);
export const changeSelectedTabId = filter.createChange('selectedTabId');
export const toggleObjectSmartFilterObjectGroups = filter.createToggle(
  'objectGroupsIsVisible',
  'TOGGLE_OBJECT_GROUPS',
);
export const hideObjectSmartFilterObjectGroups = () => toggleObjectSmartFilterObjectGroups(false);
export const toggleShowAssets = filter.createToggle('showAssets');
export const toggleShowVehicles = filter.createToggle('showVehicles');
/** Leaves the user on the screen they are on. */
export const resetObjectSmartFilter = filter.createReset({
  keep: ['objectGroupsIsVisible', 'section'],
});

const selectObjectSmartFilterData = filter.selectChoices;
export const selectObjectSmartFilterAssetGroupSearchTerm =
  filter.createSelect('assetGroupSearchTerm');
/** Without the permission for assets, the coupling filter is not offered and must do nothing. */
export const selectObjectSmartFilterFilters = createSelector(
  [filter.createSelect('filters'), selectHasAssetsControlFlag],
  (filters, hasAssets): ObjectFilterChoices['filters'] =>
    hasAssets ? filters : omit(filters, 'vehicleCouplingCoupled', 'vehicleCouplingDecoupled'),
);
export const selectObjectSmartFilterObjectGroupIds = filter.createSelect('objectGroupIds');
export const selectObjectSmartFilterObjectGroupsIsVisible =
  filter.createSelect('objectGroupsIsVisible');
export const selectObjectSmartFilterSection = filter.createSelect('section');
export const selectObjectSmartFilterSelectedTabId = filter.createSelect('selectedTabId');
export const selectObjectSmartFilterShowAssets = filter.createSelect('showAssets');
export const selectObjectSmartFilterShowVehicles = filter.createSelect('showVehicles');
export const selectObjectSmartFilterVehicleGroupSearchTerm =
  filter.createSelect('vehicleGroupSearchTerm');

/** Ignores the search term. */
export function selectIsNoObjectSmartFilterActive(state: State): boolean {
  const { objectGroupIds, showAssets, showVehicles } = selectObjectSmartFilterData(state);
  return (
    showAssets &&
    showVehicles &&
    objectGroupIds.length === 0 &&
    !Object.values(selectObjectSmartFilterFilters(state)).includes(true)
  );
}

export const selectObjectSmartFilterListAppearances = createSelector(
  [filter.createSelect('listAppearances')],
  (listAppearances): ListAppearances => ({
    ...OBJECT_SMART_FILTER_LIST_APPEARANCES_DEFAULTS,
    ...listAppearances,
  }),
);

/** The user's order of sort criteria, without those they have no permission for. */
export const selectObjectSmartFilterSelectedSorting = createSelector(
  [
    filter.createSelect('selectedSorting'),
    selectHasViewObjectEventsControlFlag,
    selectHasViewTpmsDataControlFlag,
  ],
  (selectedSorting, hasEvents, hasTpms) =>
    getSelectedSorting(
      { selectedSorting },
      OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER.filter(
        (sorting) =>
          (hasEvents || sorting !== OBJECT_SMART_FILTER_SORTINGS.OBJECT_EVENTS) &&
          (hasTpms || sorting !== OBJECT_SMART_FILTER_SORTINGS.OBJECT_TPMS),
      ),
    ),
);
