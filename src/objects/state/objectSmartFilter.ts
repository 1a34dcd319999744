import { createSelector } from 'reselect';
import {
  selectHasViewObjectEventsControlFlag,
  selectHasViewTpmsDataControlFlag,
} from '@/account/state/permissions';
import { addOrRemoveString } from '@/core/lists';
import { keepSameList } from '@/core/sameList';
import { getSelectedSorting, getUpdatedSelectedSorting } from '@/core/sorting';
import { isValidString } from '@/core/strings';
import type { AnyAction } from '@/core/types';
import { createModuleRequest } from '@/navigation/model/moduleRequests';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import {
  INITIAL_STATE_BY_MODULE,
  type ListAppearance,
  type ListAppearances,
  OBJECT_SMART_FILTER_LIST_APPEARANCES_DEFAULTS,
  OBJECT_SMART_FILTER_SECTIONS,
  OBJECT_SMART_FILTER_SORTINGS,
  OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
  type ObjectFilterChoices,
  type ObjectFilterSection,
  type ObjectFilterTab,
  type ObjectFilterType,
} from '../model/filterChoices';

/** Which objects the map and the objects tab show, and how: each has choices of its own. */
export const OBJECT_SMART_FILTER_RESOURCE_NAME = 'objectSmartFilter';

/** The reducer takes these; screens send their twins, which end in "_SAGA", and name no module. */
export const CHANGE_ASSET_GROUP_SEARCH_TERM = 'objectSmartFilter/CHANGE_ASSET_GROUP_SEARCH_TERM';
export const CHANGE_FILTER = 'objectSmartFilter/CHANGE_FILTER';
export const CHANGE_LIST_APPEARANCE = 'objectSmartFilter/CHANGE_LIST_APPEARANCE';
export const CHANGE_OBJECT_GROUP_IDS = 'objectSmartFilter/CHANGE_OBJECT_GROUP_IDS';
export const CHANGE_SECTION = 'objectSmartFilter/CHANGE_SECTION';
export const CHANGE_SELECTED_SORTING = 'objectSmartFilter/CHANGE_SELECTED_SORTING';
export const CHANGE_SELECTED_TAB_ID = 'objectSmartFilter/CHANGE_SELECTED_TAB_ID';
export const CHANGE_VEHICLE_GROUP_SEARCH_TERM =
  'objectSmartFilter/CHANGE_VEHICLE_GROUP_SEARCH_TERM';
export const RESET = 'objectSmartFilter/RESET';
export const TOGGLE_OBJECT_GROUPS = 'objectSmartFilter/TOGGLE_OBJECT_GROUPS';
export const TOGGLE_SHOW_ASSETS = 'objectSmartFilter/TOGGLE_SHOW_ASSETS';
export const TOGGLE_SHOW_VEHICLES = 'objectSmartFilter/TOGGLE_SHOW_VEHICLES';
export const TOGGLE_VISIBILITY = 'objectSmartFilter/TOGGLE_VISIBILITY';

export const CHANGE_SEARCH_TERM_SAGA = 'objectSmartFilter/CHANGE_SEARCH_TERM_SAGA';
export const CHANGE_SELECTED_SORTING_SAGA = `${CHANGE_SELECTED_SORTING}_SAGA`;

/** Without a value the switch changes over. */
export const changeObjectSmartFilterFilters = (
  filterType: ObjectFilterType,
  filterValue?: boolean,
) => createModuleRequest(CHANGE_FILTER, { filterType, filterValue });
export const changeObjectSmartFilterListAppearance = (
  listType: ListAppearance,
  listValue?: boolean,
) => createModuleRequest(CHANGE_LIST_APPEARANCE, { listType, listValue });
/** Chooses the group, or gives it up. */
export const changeObjectGroupIds = (objectGroupId: string) =>
  createModuleRequest(CHANGE_OBJECT_GROUP_IDS, { objectGroupId });
/** Searches the groups of the section that is open. */
export const changeSearchTerm = (searchTerm: string): AnyAction => ({
  searchTerm,
  type: CHANGE_SEARCH_TERM_SAGA,
  lastModified: Date.now(),
});
const changeSection = (section: ObjectFilterSection) =>
  createModuleRequest(CHANGE_SECTION, { section });
export const changeSectionAssets = () => changeSection(OBJECT_SMART_FILTER_SECTIONS.ASSETS_SECTION);
export const changeSectionVehicles = () =>
  changeSection(OBJECT_SMART_FILTER_SECTIONS.VEHICLES_SECTION);
/** Moves a criterion to a place among those that `selectObjectSmartFilterSelectedSorting` shows. */
export const changeSelectedSorting = (sortingOption: string, sortingIndex: number) =>
  createModuleRequest(CHANGE_SELECTED_SORTING, { sortingIndex, sortingOption });
export const changeSelectedTabId = (selectedTabId: ObjectFilterTab) =>
  createModuleRequest(CHANGE_SELECTED_TAB_ID, { selectedTabId });
export const toggleObjectSmartFilterIsVisible = (isVisible?: boolean) =>
  createModuleRequest(TOGGLE_VISIBILITY, { isVisible });
export const showObjectSmartFilterIsVisible = () => toggleObjectSmartFilterIsVisible(true);
export const hideObjectSmartFilterIsVisible = () => toggleObjectSmartFilterIsVisible(false);
export const toggleObjectSmartFilterObjectGroups = (objectGroupsIsVisible?: boolean) =>
  createModuleRequest(TOGGLE_OBJECT_GROUPS, { objectGroupsIsVisible });
export const hideObjectSmartFilterObjectGroups = () => toggleObjectSmartFilterObjectGroups(false);
export const resetObjectSmartFilter = () => createModuleRequest(RESET);
export const toggleShowAssets = () => createModuleRequest(TOGGLE_SHOW_ASSETS);
export const toggleShowVehicles = () => createModuleRequest(TOGGLE_SHOW_VEHICLES);

type Switch = 'isVisible' | 'objectGroupsIsVisible' | 'showAssets' | 'showVehicles';

const createToggle =
  (field: Switch) =>
  (choices: ObjectFilterChoices, { [field]: value }: AnyAction): Partial<ObjectFilterChoices> => ({
    [field]: typeof value === 'boolean' ? value : !choices[field],
  });

const slice = createModuleFilter<ObjectFilterChoices>({
  resourceName: OBJECT_SMART_FILTER_RESOURCE_NAME,
  moduleNames: [NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE, NAVIGATOR_MODULE_NAMES.MAP_MODULE],
  initialChoices: INITIAL_STATE_BY_MODULE,
  changes: {
    [CHANGE_ASSET_GROUP_SEARCH_TERM]: 'assetGroupSearchTerm',
    [CHANGE_VEHICLE_GROUP_SEARCH_TERM]: 'vehicleGroupSearchTerm',
    [CHANGE_SECTION]: 'section',
    [CHANGE_SELECTED_TAB_ID]: 'selectedTabId',
    [TOGGLE_VISIBILITY]: createToggle('isVisible'),
    [TOGGLE_OBJECT_GROUPS]: createToggle('objectGroupsIsVisible'),
    [TOGGLE_SHOW_ASSETS]: createToggle('showAssets'),
    [TOGGLE_SHOW_VEHICLES]: createToggle('showVehicles'),
    [CHANGE_FILTER]: ({ filters }, action) => {
      const filterType = action.filterType as ObjectFilterType;
      return { filters: { ...filters, [filterType]: action.filterValue ?? !filters[filterType] } };
    },
    [CHANGE_LIST_APPEARANCE]: ({ listAppearances }, action) => {
      const listType = action.listType as ListAppearance;
      const listValue = action.listValue ?? !listAppearances[listType];
      return { listAppearances: { ...listAppearances, [listType]: listValue } };
    },
    [CHANGE_OBJECT_GROUP_IDS]: ({ objectGroupIds }, { objectGroupId }) =>
      isValidString(objectGroupId)
        ? { objectGroupIds: addOrRemoveString(objectGroupIds, objectGroupId) }
        : undefined,
    [CHANGE_SELECTED_SORTING]: (choices, action) => ({
      selectedSorting: getUpdatedSelectedSorting(
        choices,
        OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
        action.sortingOption as string,
        action.sortingIndex as number,
      ),
    }),
    // The screen on which he resets stays as it is.
    [RESET]: ({ isVisible, objectGroupsIsVisible, section }) => ({
      ...INITIAL_STATE_BY_MODULE,
      isVisible,
      objectGroupsIsVisible,
      section,
    }),
  },
});

export const INITIAL_STATE = slice.initialState;

export const objectSmartFilterReducer = slice.reducer;

/** The choices for the module that is open. */
export const selectObjectSmartFilterData = slice.selectChoices;

export const selectObjectSmartFilterAssetGroupSearchTerm =
  slice.createSelect('assetGroupSearchTerm');
export const selectObjectSmartFilterFilters = slice.createSelect('filters');
export const selectObjectSmartFilterIsVisible = slice.createSelect('isVisible');
export const selectObjectSmartFilterObjectGroupIds = slice.createSelect('objectGroupIds');
export const selectObjectSmartFilterObjectGroupsIsVisible =
  slice.createSelect('objectGroupsIsVisible');
export const selectObjectSmartFilterSection = slice.createSelect('section');
export const selectObjectSmartFilterSelectedTabId = slice.createSelect('selectedTabId');
export const selectObjectSmartFilterShowAssets = slice.createSelect('showAssets');
export const selectObjectSmartFilterShowVehicles = slice.createSelect('showVehicles');
export const selectObjectSmartFilterVehicleGroupSearchTerm =
  slice.createSelect('vehicleGroupSearchTerm');

export const selectObjectSmartFilterListAppearances = createSelector(
  [slice.createSelect('listAppearances')],
  (listAppearances): ListAppearances => ({
    ...OBJECT_SMART_FILTER_LIST_APPEARANCES_DEFAULTS,
    ...listAppearances,
  }),
);

/** The user's order of criteria, without those of which he may see nothing. */
export const selectObjectSmartFilterSelectedSorting = createSelector(
  [
    slice.createSelect('selectedSorting'),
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
  keepSameList,
);
