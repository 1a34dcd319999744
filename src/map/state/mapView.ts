import { createSelector, createStructuredSelector } from 'reselect';
import {
  selectHasAssetsControlFlag,
  selectHasDetailMapControlFlag,
  selectHasMapControlFlag,
  selectHasMapTypeGoogleRoadControlFlag,
  selectHasMapTypeGoogleSatelliteControlFlag,
  selectHasMapTypeHalvexControlFlag,
  selectHasMapTypeHalvexTrafficControlFlag,
} from '@/account/state/permissions';
import { createModuleState } from '@/core/createModuleState';
import { isValidNumber } from '@/core/numbers';
import type { State } from '@/core/types';
import { isAndroid, isTablet } from '@/platform/device';
import type { MapCamera, MapRegion } from '@/platform/map/types';
import {
  MARKER_SETTING_COLOR_OPTIONS,
  MARKER_SETTING_COLORS,
  MARKER_SETTING_LABELS,
  MARKER_SETTING_POINTS,
  type MarkerSettingColor,
  type MarkerSettingColorOption,
  type MarkerSettingLabel,
  type MarkerSettingPoint,
} from '../model/markerSettings';
import { getAllowedProviders, MAP_PROVIDERS, type MapProvider } from '../model/providers';

interface MapViewData {
  readonly addressesClusteringEnabled: boolean;
  readonly chargingStationsClusteringEnabled: boolean;
  /** For objects and search results. */
  readonly clusteringEnabled: boolean;
  readonly markerSettingColorCluster: MarkerSettingColorOption;
  readonly markerSettingColorLabel: MarkerSettingColorOption;
  readonly markerSettingColorPoints: MarkerSettingColor;
  readonly markerSettingLabel: MarkerSettingLabel;
  readonly markerSettingPoint: MarkerSettingPoint;
  readonly provider: MapProvider;
  readonly showAddresses: boolean;
  readonly showChargingStations: boolean;
  readonly showTraffic: boolean;
  readonly showsPointsOfInterest: boolean;
  readonly toolbarEnabled: boolean;
  /** These three are where a detail map last came to rest. The main map keeps its own. */
  readonly altitude: number;
  readonly mapRegion: Partial<MapRegion>;
  readonly zoom: number;
}

const DEFAULT_ALTITUDE = 36310;
const DEFAULT_ZOOM = 12;

/** The user's display options for all maps. */
const mapView = createModuleState<MapViewData>({
  name: 'mapView',
  initialData: {
    addressesClusteringEnabled: true,
    chargingStationsClusteringEnabled: true,
    clusteringEnabled: true,
    markerSettingColorCluster: MARKER_SETTING_COLOR_OPTIONS.WHITE,
    markerSettingColorLabel: MARKER_SETTING_COLOR_OPTIONS.SAME_AS_POINTS,
    markerSettingColorPoints: MARKER_SETTING_COLORS.CYAN,
    markerSettingLabel: MARKER_SETTING_LABELS.LABEL_NUMBER_AND_NAME,
    markerSettingPoint: isTablet()
      ? MARKER_SETTING_POINTS.POINTS_AND_LABELS
      : MARKER_SETTING_POINTS.POINTS_ONLY,
    provider: isAndroid() ? MAP_PROVIDERS.GOOGLE : MAP_PROVIDERS.APPLE,
    showAddresses: true,
    showChargingStations: false,
    showTraffic: false,
    showsPointsOfInterest: true,
    toolbarEnabled: true,
    altitude: DEFAULT_ALTITUDE,
    mapRegion: {},
    zoom: DEFAULT_ZOOM,
  },
  cache: { scope: 'user' },
});
const { createAction, createChange, createSelect } = mapView;

export const mapViewSlice = mapView.slice;

export const changeMapViewAddressesClusteringEnabled = createChange('addressesClusteringEnabled');
export const changeMapViewChargingStationsClusteringEnabled = createChange(
  'chargingStationsClusteringEnabled',
);
export const changeMapViewClusteringEnabled = createChange('clusteringEnabled');
export const changeMapViewMarkerSettingColorCluster = createChange('markerSettingColorCluster');
export const changeMapViewMarkerSettingColorLabel = createChange('markerSettingColorLabel');
export const changeMapViewMarkerSettingColorPoint = createChange('markerSettingColorPoints');
export const changeMapViewMarkerSettingLabel = createChange('markerSettingLabel');
export const changeMapViewMarkerSettingPoint = createChange('markerSettingPoint');
export const changeMapViewProvider = createChange('provider');
export const changeMapViewShowAddresses = mapView.createToggle(
  'showAddresses',
  'CHANGE_SHOW_ADDRESSES',
);
export const changeMapViewShowChargingStations = createChange('showChargingStations');
export const changeMapViewShowTraffic = createChange('showTraffic');
export const changeMapViewShowsPointsOfInterest = createChange('showsPointsOfInterest');
export const changeMapViewToolbarEnabled = createChange('toolbarEnabled');

/** An engine reports either altitude or zoom; the other keeps its value. */
export const changeDetailMapView = createAction(
  'CHANGE_MAP_REGION',
  (mapRegion: MapRegion, camera: MapCamera | undefined) => ({ camera, mapRegion }),
  ({ altitude, zoom }, { camera, mapRegion }) => ({
    altitude: isValidNumber(camera?.altitude) ? camera.altitude : altitude,
    mapRegion,
    zoom: isValidNumber(camera?.zoom) ? camera.zoom : zoom,
  }),
);

export const selectMapViewAddressesClusteringEnabled = createSelect('addressesClusteringEnabled');
export const selectMapViewAltitude = createSelect('altitude');
export const selectMapViewChargingStationsClusteringEnabled = createSelect(
  'chargingStationsClusteringEnabled',
);
export const selectMapViewClusteringEnabled = createSelect('clusteringEnabled');
export const selectMapViewMapRegion = createSelect('mapRegion');
export const selectMapViewMarkerSettingColorCluster = createSelect('markerSettingColorCluster');
export const selectMapViewMarkerSettingColorLabel = createSelect('markerSettingColorLabel');
export const selectMapViewMarkerSettingColorPoints = createSelect('markerSettingColorPoints');
export const selectMapViewMarkerSettingLabel = createSelect('markerSettingLabel');
export const selectMapViewMarkerSettingPoint = createSelect('markerSettingPoint');
export const selectMapViewShowAddresses = createSelect('showAddresses');
export const selectMapViewShowChargingStations = createSelect('showChargingStations');
export const selectMapViewShowsPointsOfInterest = createSelect('showsPointsOfInterest');
export const selectMapViewToolbarEnabled = createSelect('toolbarEnabled');
export const selectMapViewZoom = createSelect('zoom');

export const selectHasAnyMapControlFlag = (state: State): boolean =>
  selectHasMapControlFlag(state) || selectHasDetailMapControlFlag(state);

export const selectAllowedMapProviders = createSelector(
  [
    selectHasMapTypeGoogleRoadControlFlag,
    selectHasMapTypeGoogleSatelliteControlFlag,
    selectHasMapTypeHalvexControlFlag,
  ],
  (googleRoad, googleSatellite, halvex) =>
    getAllowedProviders({ googleRoad, googleSatellite, halvex }),
);

/** The user's choice while it is allowed, or else the first allowed one. `undefined` if none is. */
export const selectMapViewProvider = createSelector(
  [createSelect('provider'), selectAllowedMapProviders],
  (chosen, allowed) => (allowed.includes(chosen) ? chosen : allowed[0]),
);

export const selectCanShowDetailMap = (state: State): boolean =>
  selectHasDetailMapControlFlag(state) && selectMapViewProvider(state) !== undefined;

/** Traffic on our own tiles needs a permission of its own. */
export const selectIsTrafficAllowed = (state: State): boolean =>
  selectMapViewProvider(state) !== MAP_PROVIDERS.HALVEX ||
  selectHasMapTypeHalvexTrafficControlFlag(state);

export const selectMapViewShowTraffic = (state: State): boolean =>
  mapViewSlice.select(state).data.showTraffic && selectIsTrafficAllowed(state);

/** One object, so that hundreds of markers need one subscription each. */
export const selectObjectMarkerSettings = createStructuredSelector({
  hasAssetsControlFlag: selectHasAssetsControlFlag,
  label: selectMapViewMarkerSettingLabel,
  labelColor: selectMapViewMarkerSettingColorLabel,
  point: selectMapViewMarkerSettingPoint,
  pointColor: selectMapViewMarkerSettingColorPoints,
});
