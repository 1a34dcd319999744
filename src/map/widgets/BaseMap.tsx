import { useSelector } from 'react-redux';
import { MapTiles } from '@/platform/map/MapOverlays';
import { MapView } from '@/platform/map/MapView';
import type { MapViewProps } from '@/platform/map/types';
import { selectDarkModeEnabled } from '@/settings/state/theme';
import { getTestId } from '@/ui/base/testId';
import { getCustomMapStyle } from '../model/mapStyle';
import { MAP_OPTIONS, MAP_PROVIDERS } from '../model/providers';
import {
  HALVEX_MAX_ZOOM,
  HALVEX_TILE_SIZE,
  HALVEX_TILE_URL_BASIC,
  HALVEX_TILE_URL_INCIDENT,
} from '../model/tiles';
import {
  selectMapViewProvider,
  selectMapViewShowsPointsOfInterest,
  selectMapViewShowTraffic,
} from '../state/mapView';
import { NoPositionIndicator } from './NoPositionIndicator';

interface BaseMapProps
  extends Pick<
    MapViewProps,
    | 'children'
    | 'initialRegion'
    | 'legalLabelInsets'
    | 'ref'
    | 'toolbarEnabled'
    | Extract<keyof MapViewProps, `on${string}`>
  > {
  testId: string;
  /** Allows the engine's own traffic layer. Our incident tiles show on every map. */
  trafficAvailable?: boolean;
}

const MAX_ZOOM_LEVEL = 20;
const TILES = { maximumZ: HALVEX_MAX_ZOOM, tileSize: HALVEX_TILE_SIZE };

/** A map as the user has set it up, or a message if there is no provider. Fills its parent. */
export function BaseMap({ children, testId, trafficAvailable = false, ...props }: BaseMapProps) {
  const provider = useSelector(selectMapViewProvider);
  const isDark = useSelector(selectDarkModeEnabled);
  const showsPointsOfInterest = useSelector(selectMapViewShowsPointsOfInterest);
  const showTraffic = useSelector(selectMapViewShowTraffic);
  if (!provider) return <NoPositionIndicator text="app_no_map_provider" />;
  const hasTiles = provider === MAP_PROVIDERS.HALVEX;
  return (
    <MapView
      {...props}
      {...MAP_OPTIONS[provider]}
      {...getTestId(testId)}
      customMapStyle={getCustomMapStyle(isDark, showsPointsOfInterest)}
      maxZoomLevel={MAX_ZOOM_LEVEL}
      showsPointsOfInterest={showsPointsOfInterest}
      showsTraffic={trafficAvailable && showTraffic && !hasTiles}
      showsUserLocation
      // The setting is hidden for our own tiles.
      toolbarEnabled={props.toolbarEnabled && !hasTiles}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
    >
      {hasTiles && (
        <MapTiles {...TILES} shouldReplaceMapContent urlTemplate={HALVEX_TILE_URL_BASIC} />
      )}
      {hasTiles && showTraffic && (
        <MapTiles
          {...TILES}
          shouldReplaceMapContent={false}
          urlTemplate={HALVEX_TILE_URL_INCIDENT}
        />
      )}
      {children}
    </MapView>
  );
}
