import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectHasDetailMapControlFlag } from '@/account/state/permissions';
import { publish, subscribe } from '@/core/eventBus';
import type { MapHandle, MapViewProps } from '@/platform/map/types';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { DETAIL_EDGE_PADDING } from '../model/paddings';
import { getInitialMapRegion } from '../model/regions';
import { FIT_DETAIL_MAP_TO_POSITIONS, FIT_MAIN_MAP_TO_OBJECT_ID } from '../model/topics';
import {
  changeDetailMapView,
  selectMapViewAltitude,
  selectMapViewMapRegion,
  selectMapViewProvider,
  selectMapViewToolbarEnabled,
  selectMapViewZoom,
} from '../state/mapView';
import { BaseMap } from './BaseMap';
import { NoPositionIndicator } from './NoPositionIndicator';
import { useOnMapReady } from './useOnMapReady';

export interface DetailMapProps {
  /** Markers and shapes. */
  children?: ReactNode;
  /** Fitted when the map is ready and on request, but not when they change. */
  fitToPositions: readonly (Partial<Position> | null | undefined)[];
  /** The positions are out of date. Newer ones are fitted too, unless the user has moved the map. */
  isOutdated?: boolean;
  /** The main map follows to this object. */
  objectId?: string;
  testId?: string;
  trafficAvailable?: boolean;
}

const createStyles = (theme: Theme) => {
  const borderRadius = px(theme.borderRadius);
  return StyleSheet.create({
    card: {
      backgroundColor: theme.cardBackgroundColor,
      borderRadius,
      boxShadow: `1px 1px 3px ${theme.cardBoxShadowColor}`,
      flexGrow: 1,
      margin: px(theme.gridGutter),
    },
    clip: { borderRadius, flexGrow: 1, overflow: 'hidden' },
    loading: { backgroundColor: theme.objectMarkerLoadingBackgroundColor },
  });
};

function DetailMap({
  children,
  fitToPositions,
  isOutdated,
  objectId,
  testId = 'detail-map',
  trafficAvailable,
}: DetailMapProps) {
  const styles = useStyles(createStyles);
  const dispatch = useDispatch();
  const altitude = useSelector(selectMapViewAltitude);
  const region = useSelector(selectMapViewMapRegion);
  const toolbarEnabled = useSelector(selectMapViewToolbarEnabled);
  const zoom = useSelector(selectMapViewZoom);
  const map = useRef<MapHandle>(null);
  const wasMoved = useRef(false);
  const { isMapReady, onMapReady } = useOnMapReady();

  const fitView = useEffectEvent(() => {
    const positions = fitToPositions.filter(isValidPosition);
    const [center] = positions;
    if (center && positions.length === 1) return map.current?.setCamera({ altitude, center, zoom });
    map.current?.fitToCoordinates(positions, {
      animated: false,
      edgePadding: DETAIL_EDGE_PADDING,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: updated positions are fitted again
  useEffect(() => {
    if (!isMapReady) return;
    if (!wasMoved.current) fitView();
    return subscribe(FIT_DETAIL_MAP_TO_POSITIONS, () => fitView());
  }, [isMapReady, isOutdated]);

  useEffect(() => {
    if (objectId) publish(FIT_MAIN_MAP_TO_OBJECT_ID, objectId);
  }, [objectId]);

  const rememberView: MapViewProps['onRegionChangeComplete'] = async (newRegion, { isInitial }) => {
    // The first region may be half the globe, and must not become the zoom of the first fit.
    if (!isInitial) dispatch(changeDetailMapView(newRegion, await map.current?.getCamera()));
  };

  return (
    <View style={styles.card}>
      <View {...getTestId(`${testId}-container`)} style={styles.clip}>
        <BaseMap
          initialRegion={getInitialMapRegion(region)}
          onGesture={() => {
            wasMoved.current = true;
          }}
          onMapReady={onMapReady}
          onRegionChangeComplete={rememberView}
          ref={map}
          testId={testId}
          toolbarEnabled={toolbarEnabled}
          trafficAvailable={trafficAvailable}
        >
          {isMapReady && children}
        </BaseMap>
        {!isMapReady && (
          <View style={[StyleSheet.absoluteFill, styles.loading]}>
            <StyledLoadingIndicator />
          </View>
        )}
      </View>
    </View>
  );
}

/** The map card of details screens. It opens where the last one came to rest. */
export function DetailMapConnected(props: DetailMapProps) {
  const isAllowed = useSelector(selectHasDetailMapControlFlag);
  const provider = useSelector(selectMapViewProvider);
  if (!isAllowed) return <NoPositionIndicator />;
  return provider ? <DetailMap {...props} /> : <NoPositionIndicator text="app_no_map_provider" />;
}
