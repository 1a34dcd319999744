import { createModuleState } from '@/core/resource/createModuleState';
import type { AnyAction, State } from '@/core/types';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import { OBJECT_DETAILS_TABS, type ObjectDetailsTab } from '@/objects/model/objectDetailsTabs';
import type { Position } from '@/vocabulary/basics';
import type { MapRegion } from '../model/regions';

/** What the main map shows: where it is, what was searched, and the one thing chosen on it. */
export const MAP_MODULE_RESOURCE_NAME = 'mapModule';

export interface MapModuleData {
  /** As the map reports it. */
  readonly mapCamera: Readonly<Record<string, unknown>>;
  readonly mapRegion: Partial<MapRegion>;
  readonly searchTerm: string;
  /**
   * An empty id or position stands for nothing chosen. Of address, location, object and position at
   * most one is chosen: a workflow sees to that.
   */
  readonly selectedAddressId: string;
  readonly selectedLocationId: string;
  readonly selectedObjectId: string;
  readonly selectedPosition: Partial<Position>;
  readonly selectedEventId: string;
  readonly selectedOrderId: string;
  readonly selectedTabId: ObjectDetailsTab;
  readonly selectedTireId: string;
  readonly selectedTripId: string;
  /** Whether that part of the search results is shown at full length. */
  readonly showAllSearchAddresses: boolean;
  readonly showAllSearchLocations: boolean;
  readonly showAllSearchObjects: boolean;
}

const slice = createModuleState<MapModuleData>(MAP_MODULE_RESOURCE_NAME, {
  mapCamera: {},
  mapRegion: {},
  searchTerm: '',
  selectedAddressId: '',
  selectedLocationId: '',
  selectedObjectId: '',
  selectedPosition: {},
  selectedEventId: '',
  selectedOrderId: '',
  selectedTabId: OBJECT_DETAILS_TABS.DETAILS_TAB,
  selectedTireId: '',
  selectedTripId: '',
  showAllSearchAddresses: false,
  showAllSearchLocations: false,
  showAllSearchObjects: false,
});

export const mapModuleReducer = slice.reducer;

export const CHANGE_SEARCH_TERM = slice.getType('searchTerm');
export const CHANGE_SELECTED_ADDRESS_ID = slice.getType('selectedAddressId');
export const CHANGE_SELECTED_LOCATION_ID = slice.getType('selectedLocationId');
export const CHANGE_SELECTED_OBJECT_ID = slice.getType('selectedObjectId');
export const CHANGE_SELECTED_POSITION = slice.getType('selectedPosition');
export const CHANGE_SELECTED_TAB_ID = slice.getType('selectedTabId');

/** These only ask: the workflow first takes back what else is chosen. */
export const CHANGE_SELECTED_ADDRESS_ID_SAGA = `${CHANGE_SELECTED_ADDRESS_ID}_SAGA`;
export const CHANGE_SELECTED_LOCATION_ID_SAGA = `${CHANGE_SELECTED_LOCATION_ID}_SAGA`;
export const CHANGE_SELECTED_OBJECT_ID_SAGA = `${CHANGE_SELECTED_OBJECT_ID}_SAGA`;
export const CHANGE_SELECTED_POSITION_SAGA = `${CHANGE_SELECTED_POSITION}_SAGA`;

const createRequest =
  <Value>(type: string, create: (value: Value) => AnyAction) =>
  (value: Value): AnyAction => ({ ...create(value), type });

export const changeMapCamera = slice.createChange('mapCamera');
export const changeMapRegion = slice.createChange('mapRegion');
export const changeMapModuleSearchTerm = slice.createChange('searchTerm');
export const changeMapModuleSelectedAddressId = createRequest(
  CHANGE_SELECTED_ADDRESS_ID_SAGA,
  slice.createChange('selectedAddressId'),
);
export const changeMapModuleSelectedLocationId = createRequest(
  CHANGE_SELECTED_LOCATION_ID_SAGA,
  slice.createChange('selectedLocationId'),
);
export const changeMapModuleSelectedObjectId = createRequest(
  CHANGE_SELECTED_OBJECT_ID_SAGA,
  slice.createChange('selectedObjectId'),
);
export const changeMapModuleSelectedPosition = createRequest(
  CHANGE_SELECTED_POSITION_SAGA,
  slice.createChange('selectedPosition'),
);
export const changeMapModuleSelectedEventId = slice.createChange('selectedEventId');
export const changeMapModuleSelectedOrderId = slice.createChange('selectedOrderId');
export const changeMapModuleSelectedTabId = slice.createChange('selectedTabId');
export const changeMapModuleSelectedTireId = slice.createChange('selectedTireId');
export const changeMapModuleSelectedTripId = slice.createChange('selectedTripId');
export const toggleShowAllSearchAddresses = slice.createToggle('showAllSearchAddresses');
export const toggleShowAllSearchLocations = slice.createToggle('showAllSearchLocations');
export const toggleShowAllSearchObjects = slice.createToggle('showAllSearchObjects');

export const resetMapModuleSearchTerm = () => changeMapModuleSearchTerm('');
export const resetMapModuleSelectedAddressId = () => changeMapModuleSelectedAddressId('');
export const resetMapModuleSelectedLocationId = () => changeMapModuleSelectedLocationId('');
export const resetMapModuleSelectedObjectId = () => changeMapModuleSelectedObjectId('');
export const resetMapModuleSelectedPosition = () => changeMapModuleSelectedPosition({});
export const resetMapModuleSelectedEventId = () => changeMapModuleSelectedEventId('');
export const resetMapModuleSelectedOrderId = () => changeMapModuleSelectedOrderId('');
export const resetMapModuleSelectedTireId = () => changeMapModuleSelectedTireId('');
export const resetMapModuleSelectedTripId = () => changeMapModuleSelectedTripId('');

export const selectMapModule = slice.select;
export const selectMapModuleCamera = slice.createSelect('mapCamera');
export const selectMapModuleRegion = slice.createSelect('mapRegion');
export const selectMapModuleSearchTerm = slice.createSelect('searchTerm');
export const selectMapModuleSelectedAddressId = slice.createSelect('selectedAddressId');
export const selectMapModuleSelectedLocationId = slice.createSelect('selectedLocationId');
export const selectMapModuleSelectedObjectId = slice.createSelect('selectedObjectId');
export const selectMapModuleSelectedPosition = slice.createSelect('selectedPosition');
export const selectMapModuleSelectedEventId = slice.createSelect('selectedEventId');
export const selectMapModuleSelectedOrderId = slice.createSelect('selectedOrderId');
export const selectMapModuleSelectedTabId = slice.createSelect('selectedTabId');
export const selectMapModuleSelectedTireId = slice.createSelect('selectedTireId');
export const selectMapModuleSelectedTripId = slice.createSelect('selectedTripId');
export const selectMapModuleShowAllSearchAddresses = slice.createSelect('showAllSearchAddresses');
export const selectMapModuleShowAllSearchLocations = slice.createSelect('showAllSearchLocations');
export const selectMapModuleShowAllSearchObjects = slice.createSelect('showAllSearchObjects');

export const selectIsMapOpen = (state: State): boolean =>
  selectNavigationModuleName(state) === NAVIGATOR_MODULE_NAMES.MAP_MODULE;
