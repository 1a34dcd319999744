import { startTransition, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { selectHasMapClickPointControlFlag } from '@/account/state/permissions';
import type { State } from '@/core/types';
import type { MapHandle } from '@/platform/map/types';
import { isValidPosition } from '@/vocabulary/positions';
import { getInitialMapRegion, isValidRegion } from '../../model/regions';
import {
  changeMapModuleSelectedPosition,
  changeMapRegion,
  resetMapModuleSelection,
  selectMapModuleRegion,
} from '../../state/mapModule';
import { selectMapViewProvider } from '../../state/mapView';
import { BaseMap } from '../BaseMap';
import { MapLayerChargingStationsConnected } from '../layers/MapLayerChargingStationsConnected';
import {
  MapLayerAddressesConnected,
  MapLayerLocationsConnected,
  MapLayerObjectsConnected,
  PointOnMapMarkerConnected,
} from '../layers/recordLayers';
import { useOnMapReady } from '../useOnMapReady';
import { MainMapLoadingConnected } from './MainMapLoadingConnected';
import { MapNotice } from './MapNotice';
import { useMainMapCamera } from './useMainMapCamera';

const LEGAL_LABEL_INSETS = { bottom: -100, left: 0, right: 0, top: 0 };

/** A notice that several layers ask for is shown once, until the last of them removes it. */
function useNotices() {
  const [requests, setRequests] = useState<readonly { textKey: string }[]>([]);
  const showNotice = (textKey: string) => {
    const request = { textKey };
    setRequests((all) => [...all, request]);
    return () => setRequests((all) => all.filter((other) => other !== request));
  };
  return [[...new Set(requests.map(({ textKey }) => textKey))], showNotice] as const;
}

/** The map of the map tab with its layers. It reopens on the region where it was left. */
export function MainMapConnected() {
  const dispatch = useDispatch();
  const store = useStore<State>();
  const canSelectPoint = useSelector(selectHasMapClickPointControlFlag);
  const hasProvider = useSelector(selectMapViewProvider) !== undefined;
  const { isMapReady, onMapReady } = useOnMapReady();
  const map = useRef<MapHandle>(null);

  const [region, setRegion] = useState(() =>
    getInitialMapRegion(selectMapModuleRegion(store.getState())),
  );
  const { width } = useWindowDimensions();
  const viewport = { ...region, width };
  const [hasBeenMoved, setHasBeenMoved] = useState(false);
  useMainMapCamera(map, viewport, isMapReady && hasProvider, hasBeenMoved);

  const [notices, showNotice] = useNotices();

  return (
    <View style={styles.frame}>
      <BaseMap
        initialRegion={region}
        legalLabelInsets={LEGAL_LABEL_INSETS}
        onGesture={() => setHasBeenMoved(true)}
        onLongPress={(position) =>
          dispatch(
            canSelectPoint && isValidPosition(position)
              ? changeMapModuleSelectedPosition(position)
              : resetMapModuleSelection(),
          )
        }
        onMapReady={onMapReady}
        onPress={() => dispatch(resetMapModuleSelection())}
        onRegionChangeComplete={(newRegion, { isInitial }) => {
          if (!isValidRegion(newRegion)) return;
          // Mounting the markers that came into view must not hold up the next gesture.
          startTransition(() => setRegion(newRegion));
          if (!isInitial) dispatch(changeMapRegion(newRegion));
        }}
        ref={map}
        testId="main-map"
        trafficAvailable
      >
        {isMapReady && (
          <>
            <MapLayerChargingStationsConnected showNotice={showNotice} viewport={viewport} />
            <MapLayerObjectsConnected showNotice={showNotice} viewport={viewport} />
            <MapLayerAddressesConnected showNotice={showNotice} viewport={viewport} />
            <MapLayerLocationsConnected showNotice={showNotice} viewport={viewport} />
            <PointOnMapMarkerConnected />
          </>
        )}
      </BaseMap>
      {notices.map((textKey) => (
        <MapNotice key={textKey} textKey={textKey} />
      ))}
      {hasProvider && !isMapReady && <MainMapLoadingConnected />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
});
