import {
  selectHasViewAddressControlFlag,
  selectHasViewObjectControlFlag,
} from '@/account/state/permissions';
import type { AnyAction, State } from '@/core/types';
import { isAndroid } from '@/platform/device';
import { MAP_PROVIDERS, usesGoogleEngine } from '../model/providers';
import * as mapView from './mapView';

export interface MapOption {
  readonly change: (value: boolean) => AnyAction;
  /** Switching clustering off can make the map slow, so the user has to confirm it. */
  readonly isClustering?: boolean;
  /** If omitted, the option is always shown. */
  readonly isShown?: (state: State) => boolean;
  /** A translation key. */
  readonly label: string;
  readonly select: (state: State) => boolean;
  readonly testId: string;
}

const MAP_OPTION_SWITCHES: readonly MapOption[] = [
  {
    change: mapView.changeMapViewShowTraffic,
    isShown: mapView.selectIsTrafficAllowed,
    label: 'cvl_settings_map_options_traffic',
    select: mapView.selectMapViewShowTraffic,
    testId: 'switch-toggle-map-options-traffic',
  },
  {
    change: mapView.changeMapViewClusteringEnabled,
    isClustering: true,
    isShown: selectHasViewObjectControlFlag,
    label: 'cvl_settings_map_options_clustering',
    select: mapView.selectMapViewClusteringEnabled,
    testId: 'switch-toggle-map-options-clustering',
  },
  {
    change: mapView.changeMapViewShowAddresses,
    isShown: selectHasViewAddressControlFlag,
    label: 'mdx_addresses',
    select: mapView.selectMapViewShowAddresses,
    testId: 'switch-toggle-map-addresses',
  },
  {
    change: mapView.changeMapViewAddressesClusteringEnabled,
    isClustering: true,
    isShown: (state) =>
      selectHasViewAddressControlFlag(state) && mapView.selectMapViewShowAddresses(state),
    label: 'cvl_settings_map_options_addresses_clustering',
    select: mapView.selectMapViewAddressesClusteringEnabled,
    testId: 'switch-toggle-map-addresses-clustering',
  },
  {
    change: mapView.changeMapViewShowsPointsOfInterest,
    isShown: (state) => mapView.selectMapViewProvider(state) !== MAP_PROVIDERS.HALVEX,
    label: 'cvl_points_of_interest',
    select: mapView.selectMapViewShowsPointsOfInterest,
    testId: 'switch-toggle-map-shows-points-of-interest',
  },
  {
    change: mapView.changeMapViewShowChargingStations,
    label: 'cvl_settings_map_options_charging_stations',
    select: mapView.selectMapViewShowChargingStations,
    testId: 'switch-toggle-map-charging-stations',
  },
  {
    change: mapView.changeMapViewChargingStationsClusteringEnabled,
    isClustering: true,
    isShown: mapView.selectMapViewShowChargingStations,
    label: 'cvl_settings_map_options_charging_stations_clustering',
    select: mapView.selectMapViewChargingStationsClusteringEnabled,
    testId: 'switch-toggle-map-charging-stations-clustering',
  },
  {
    change: mapView.changeMapViewToolbarEnabled,
    isShown: (state) => isAndroid() && usesGoogleEngine(mapView.selectMapViewProvider(state)),
    label: 'cvl_settings_map_options_toolbar',
    select: mapView.selectMapViewToolbarEnabled,
    testId: 'switch-toggle-map-toolbar',
  },
];

/** Returns a new array each time: compare it with `shallowEqual`. */
export const selectShownMapOptions = (state: State): readonly MapOption[] =>
  mapView.selectHasAnyMapControlFlag(state)
    ? MAP_OPTION_SWITCHES.filter(({ isShown }) => !isShown || isShown(state))
    : [];
