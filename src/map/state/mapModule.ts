import { createModuleState } from '@/core/createModuleState';
import { toConstantCase } from '@/core/fieldActions';
import type { State } from '@/core/types';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import { OBJECT_DETAILS_TABS, type ObjectDetailsTab } from '@/objects/model/objectDetailsTabs';
import type { MapRegion } from '@/platform/map/types';
import type { Position } from '@/vocabulary/basics';

export interface MapModuleData {
  /** Empty until the map has been moved. */
  readonly mapRegion: Partial<MapRegion>;
  readonly searchTerm: string;
  /**
   * An empty id or position means that nothing is selected. At most one of address, location, object
   * and position is selected.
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
  /** Whether that section of the search results is expanded. */
  readonly showAllSearchAddresses: boolean;
  readonly showAllSearchLocations: boolean;
  readonly showAllSearchObjects: boolean;
}

const NO_SELECTION = {
  selectedAddressId: '',
  selectedLocationId: '',
  selectedObjectId: '',
  selectedPosition: {},
};

/** The main map's viewport, search and selection. */
const mapModule = createModuleState<MapModuleData>({
  name: 'mapModule',
  initialData: {
    mapRegion: {},
    searchTerm: '',
    ...NO_SELECTION,
    selectedEventId: '',
    selectedOrderId: '',
    selectedTabId: OBJECT_DETAILS_TABS.DETAILS_TAB,
    selectedTireId: '',
    selectedTripId: '',
    showAllSearchAddresses: false,
    showAllSearchLocations: false,
    showAllSearchObjects: false,
  },
  cache: { scope: 'user' },
});

export const mapModuleSlice = mapModule.slice;

export const changeMapRegion = mapModule.createChange('mapRegion');
export const changeMapModuleSearchTerm = mapModule.createChange('searchTerm');
export const changeMapModuleSelectedEventId = mapModule.createChange('selectedEventId');
export const changeMapModuleSelectedOrderId = mapModule.createChange('selectedOrderId');
export const changeMapModuleSelectedTabId = mapModule.createChange('selectedTabId');
export const changeMapModuleSelectedTireId = mapModule.createChange('selectedTireId');
export const changeMapModuleSelectedTripId = mapModule.createChange('selectedTripId');
export const toggleShowAllSearchAddresses = mapModule.createToggle('showAllSearchAddresses');
export const toggleShowAllSearchLocations = mapModule.createToggle('showAllSearchLocations');
export const toggleShowAllSearchObjects = mapModule.createToggle('showAllSearchObjects');

/** Selecting one thing on the map deselects any other. */
const createSelection = <Field extends keyof typeof NO_SELECTION>(field: Field) =>
  mapModule.createAction(
    `CHANGE_${toConstantCase(field)}`,
    (value: MapModuleData[Field]) => ({ value }),
    (_, { value }) => ({ ...NO_SELECTION, [field]: value }),
  );

export const changeMapModuleSelectedAddressId = createSelection('selectedAddressId');
export const changeMapModuleSelectedLocationId = createSelection('selectedLocationId');
export const changeMapModuleSelectedObjectId = createSelection('selectedObjectId');
export const changeMapModuleSelectedPosition = createSelection('selectedPosition');
export const resetMapModuleSelection = mapModule.createAction(
  'RESET_SELECTION',
  () => ({}),
  () => NO_SELECTION,
);

export const resetMapModuleSearchTerm = () => changeMapModuleSearchTerm('');
export const resetMapModuleSelectedEventId = () => changeMapModuleSelectedEventId('');
export const resetMapModuleSelectedOrderId = () => changeMapModuleSelectedOrderId('');
export const resetMapModuleSelectedTripId = () => changeMapModuleSelectedTripId('');

export const selectMapModuleRegion = mapModule.createSelect('mapRegion');
export const selectMapModuleSearchTerm = mapModule.createSelect('searchTerm');
export const selectMapModuleSelectedAddressId = mapModule.createSelect('selectedAddressId');
export const selectMapModuleSelectedLocationId = mapModule.createSelect('selectedLocationId');
export const selectMapModuleSelectedObjectId = mapModule.createSelect('selectedObjectId');
export const selectMapModuleSelectedPosition = mapModule.createSelect('selectedPosition');
export const selectMapModuleSelectedEventId = mapModule.createSelect('selectedEventId');
export const selectMapModuleSelectedOrderId = mapModule.createSelect('selectedOrderId');
export const selectMapModuleSelectedTabId = mapModule.createSelect('selectedTabId');
export const selectMapModuleSelectedTireId = mapModule.createSelect('selectedTireId');
export const selectMapModuleSelectedTripId = mapModule.createSelect('selectedTripId');
export const selectMapModuleShowAllSearchAddresses =
  mapModule.createSelect('showAllSearchAddresses');
export const selectMapModuleShowAllSearchLocations =
  mapModule.createSelect('showAllSearchLocations');
export const selectMapModuleShowAllSearchObjects = mapModule.createSelect('showAllSearchObjects');

export const selectIsMapOpen = (state: State): boolean =>
  selectNavigationModuleName(state) === NAVIGATOR_MODULE_NAMES.MAP_MODULE;
