import { createModuleState } from '@/core/resource/createModuleState';

export interface MapViewData {
  readonly showAddresses: boolean;
}

/** The user's display options for all maps. */
const mapView = createModuleState<MapViewData>({
  name: 'mapView',
  initialData: { showAddresses: true },
  cache: { scope: 'user' },
});

export const mapViewSlice = mapView.slice;

export const changeMapViewShowAddresses = mapView.createToggle(
  'showAddresses',
  'CHANGE_SHOW_ADDRESSES',
);

export const selectMapViewShowAddresses = mapView.createSelect('showAddresses');
