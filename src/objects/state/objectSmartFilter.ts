import { createSelector } from 'reselect';
import {
  selectHasViewObjectEventsControlFlag,
  selectHasViewTpmsDataControlFlag,
} from '@/account/state/rights';
import { addOrRemoveString } from '@/core/lists';
import { filterActionsForReducerByStartsWith, type SliceReducer } from '@/core/reducers';
import { createSelectorForResource } from '@/core/resource/selectors';
import { keepSameList } from '@/core/sameList';
import { getSelectedSorting, getUpdatedSelectedSorting } from '@/core/sorting';
import { isValidString } from '@/core/strings';
import type { AnyAction, State } from '@/core/types';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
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

export interface ObjectSmartFilterState {
  /** By module. */
  readonly data: Readonly<Record<string, ObjectFilterChoices>>;
  readonly isInitialState: boolean;
  readonly lastModified: number | null;
}

export const INITIAL_STATE: ObjectSmartFilterState = {
  data: {
    [NAVIGATOR_MODULE_NAMES.MAP_MODULE]: INITIAL_STATE_BY_MODULE,
    [NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE]: INITIAL_STATE_BY_MODULE,
  },
  isInitialState: true,
  lastModified: null,
};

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

const createRequest = (
  type: string,
  fields: Readonly<Record<string, unknown>> = {},
): AnyAction => ({
  ...fields,
  type: `${type}_SAGA`,
  lastModified: Date.now(),
});

/** Without a value the switch changes over. */
export const changeObjectSmartFilterFilters = (
  filterType: ObjectFilterType,
  filterValue?: boolean,
) => createRequest(CHANGE_FILTER, { filterType, filterValue });
export const changeObjectSmartFilterListAppearance = (
  listType: ListAppearance,
  listValue?: boolean,
) => createRequest(CHANGE_LIST_APPEARANCE, { listType, listValue });
/** Chooses the group, or gives it up. */
export const changeObjectGroupIds = (objectGroupId: string) =>
  createRequest(CHANGE_OBJECT_GROUP_IDS, { objectGroupId });
/** Searches the groups of the section that is open. */
export const changeSearchTerm = (searchTerm: string): AnyAction => ({
  searchTerm,
  type: CHANGE_SEARCH_TERM_SAGA,
  lastModified: Date.now(),
});
const changeSection = (section: ObjectFilterSection) => createRequest(CHANGE_SECTION, { section });
export const changeSectionAssets = () => changeSection(OBJECT_SMART_FILTER_SECTIONS.ASSETS_SECTION);
export const changeSectionVehicles = () =>
  changeSection(OBJECT_SMART_FILTER_SECTIONS.VEHICLES_SECTION);
/** Moves a criterion to a place among those that `selectObjectSmartFilterSelectedSorting` shows. */
export const changeSelectedSorting = (sortingOption: string, sortingIndex: number) =>
  createRequest(CHANGE_SELECTED_SORTING, { sortingIndex, sortingOption });
export const changeSelectedTabId = (selectedTabId: ObjectFilterTab) =>
  createRequest(CHANGE_SELECTED_TAB_ID, { selectedTabId });
export const toggleObjectSmartFilterIsVisible = (isVisible?: boolean) =>
  createRequest(TOGGLE_VISIBILITY, { isVisible });
export const showObjectSmartFilterIsVisible = () => toggleObjectSmartFilterIsVisible(true);
export const hideObjectSmartFilterIsVisible = () => toggleObjectSmartFilterIsVisible(false);
export const toggleObjectSmartFilterObjectGroups = (objectGroupsIsVisible?: boolean) =>
  createRequest(TOGGLE_OBJECT_GROUPS, { objectGroupsIsVisible });
export const hideObjectSmartFilterObjectGroups = () => toggleObjectSmartFilterObjectGroups(false);
export const resetObjectSmartFilter = () => createRequest(RESET);
export const toggleShowAssets = () => createRequest(TOGGLE_SHOW_ASSETS);
export const toggleShowVehicles = () => createRequest(TOGGLE_SHOW_VEHICLES);

type Change = Partial<ObjectFilterChoices> | undefined;
type Switch = 'isVisible' | 'objectGroupsIsVisible' | 'showAssets' | 'showVehicles';

const createSet =
  (field: keyof ObjectFilterChoices) =>
  (_: ObjectFilterChoices, action: AnyAction): Change => ({ [field]: action[field] });

const createToggle =
  (field: Switch) =>
  (choices: ObjectFilterChoices, { [field]: value }: AnyAction): Change => ({
    [field]: typeof value === 'boolean' ? value : !choices[field],
  });

/** What each action changes; nothing at all where it says nothing. */
const CHANGES: Readonly<
  Record<string, (choices: ObjectFilterChoices, action: AnyAction) => Change>
> = {
  [CHANGE_ASSET_GROUP_SEARCH_TERM]: createSet('assetGroupSearchTerm'),
  [CHANGE_VEHICLE_GROUP_SEARCH_TERM]: createSet('vehicleGroupSearchTerm'),
  [CHANGE_SECTION]: createSet('section'),
  [CHANGE_SELECTED_TAB_ID]: createSet('selectedTabId'),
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
};

export const handleObjectSmartFilter: SliceReducer<ObjectSmartFilterState> = (
  state = INITIAL_STATE,
  action,
) => {
  const moduleName = (action.moduleName as string) ?? NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE;
  const choices = state.data[moduleName];
  // Other modules show no objects to choose from.
  const change =
    choices && CHANGES[action.type]?.({ ...INITIAL_STATE_BY_MODULE, ...choices }, action);
  if (!change) return state;
  return {
    ...state,
    data: { ...state.data, [moduleName]: { ...choices, ...change } },
    isInitialState: false,
    lastModified: action.lastModified as number,
  };
};
export const objectSmartFilterReducer = {
  [OBJECT_SMART_FILTER_RESOURCE_NAME]: filterActionsForReducerByStartsWith(
    handleObjectSmartFilter,
    OBJECT_SMART_FILTER_RESOURCE_NAME,
  ),
};

export const selectObjectSmartFilter = createSelectorForResource(
  OBJECT_SMART_FILTER_RESOURCE_NAME,
  INITIAL_STATE,
);

const selectSavedChoices = (state: State): Partial<ObjectFilterChoices> | undefined =>
  selectObjectSmartFilter(state).data[selectNavigationModuleName(state)];

/** The choices for the module that is open; what an older app has saved may not hold all of them. */
export const selectObjectSmartFilterData = createSelector(
  [selectSavedChoices],
  (choices): ObjectFilterChoices => ({ ...INITIAL_STATE_BY_MODULE, ...choices }),
);

const createSelectField =
  <Field extends keyof ObjectFilterChoices>(field: Field) =>
  (state: State): ObjectFilterChoices[Field] =>
    selectObjectSmartFilterData(state)[field];

export const selectObjectSmartFilterAssetGroupSearchTerm =
  createSelectField('assetGroupSearchTerm');
export const selectObjectSmartFilterFilters = createSelectField('filters');
export const selectObjectSmartFilterIsVisible = createSelectField('isVisible');
export const selectObjectSmartFilterObjectGroupIds = createSelectField('objectGroupIds');
export const selectObjectSmartFilterObjectGroupsIsVisible =
  createSelectField('objectGroupsIsVisible');
export const selectObjectSmartFilterSection = createSelectField('section');
export const selectObjectSmartFilterSelectedTabId = createSelectField('selectedTabId');
export const selectObjectSmartFilterShowAssets = createSelectField('showAssets');
export const selectObjectSmartFilterShowVehicles = createSelectField('showVehicles');
export const selectObjectSmartFilterVehicleGroupSearchTerm =
  createSelectField('vehicleGroupSearchTerm');

export const selectObjectSmartFilterListAppearances = createSelector(
  [createSelectField('listAppearances')],
  (listAppearances): ListAppearances => ({
    ...OBJECT_SMART_FILTER_LIST_APPEARANCES_DEFAULTS,
    ...listAppearances,
  }),
);

/** The user's order of criteria, without those of which he may see nothing. */
export const selectObjectSmartFilterSelectedSorting = createSelector(
  [
    createSelectField('selectedSorting'),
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
