import { createModuleState } from '@/core/resource/createModuleState';

/** How the user wants his maps drawn. */
export const MAP_VIEW_RESOURCE_NAME = 'mapView';

export interface MapViewData {
  readonly showAddresses: boolean;
}

const slice = createModuleState<MapViewData>(
  MAP_VIEW_RESOURCE_NAME,
  { showAddresses: true },
  'CHANGE',
);

export const mapViewReducer = slice.reducer;

export const changeMapViewShowAddresses = slice.createToggle('showAddresses');

export const selectMapViewShowAddresses = slice.createSelect('showAddresses');
