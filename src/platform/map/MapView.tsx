import { useIsFocused } from '@react-navigation/native';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMapView from 'react-native-maps';
import { logger } from '@/core/logger';
import { isValidPosition } from '@/vocabulary/positions';
import { isAndroid, isIos } from '../device';
import { getBounds, limitPadding, wrapLongitude } from './bounds';
import { EngineRestarts } from './MapOverlays';
import type { MapViewProps } from './types';

const ANIMATION = { duration: 300 };

type Move = (map: NativeMapView, size: Size) => void;

interface Size {
  readonly height: number;
  readonly width: number;
}

function EngineView({
  children,
  mapType,
  onGesture,
  onLongPress,
  onMapReady,
  onPress,
  onRegionChangeComplete,
  ref,
  showsPointsOfInterest = false,
  showsUserLocation = false,
  toolbarEnabled = false,
  userInterfaceStyle,
  ...props
}: MapViewProps) {
  const isFocused = useIsFocused();
  const map = useRef<NativeMapView>(null);
  // Only Google's engine reports whether a gesture moved the map, so we watch the touches ourselves.
  const lastMover = useRef<'app' | 'user'>(undefined);

  // The engines drop a move until they are ready, and Google's throws if it has no size yet. On Android
  // the engine starts over each time its screen comes back, so the latest move is repeated.
  const [readyCount, setReadyCount] = useState(0);
  const isReady = readyCount > 0;
  const size = useRef<Size>({ height: 0, width: 0 });
  const latestMove = useRef<Move>(undefined);

  const move = () => {
    if (!map.current || !latestMove.current || !isReady || !size.current.height) return;
    lastMover.current = 'app';
    latestMove.current(map.current, size.current);
  };
  const moveWhenReady = useEffectEvent(move);
  useEffect(() => {
    if (readyCount > 0) moveWhenReady();
  }, [readyCount]);
  const requestMove = (newMove: Move) => {
    latestMove.current = newMove;
    move();
  };

  useImperativeHandle(ref, () => ({
    fitToCoordinates(positions, { animated, edgePadding }) {
      const bounds = getBounds(positions);
      if (!bounds) return;
      const { east, north, south, west } = bounds;
      // The point in the middle tells the engine which way round the globe the box goes.
      const corners = [
        { latitude: south, longitude: wrapLongitude(west) },
        { latitude: south, longitude: wrapLongitude((west + east) / 2) },
        { latitude: north, longitude: wrapLongitude(east) },
      ];
      requestMove((engine, { height, width }) =>
        engine.fitToCoordinates(corners, {
          animated,
          edgePadding: limitPadding(edgePadding, width, height),
        }),
      );
    },
    getCamera: async () => map.current?.getCamera().catch(() => undefined),
    setCamera(camera, options) {
      if (!isValidPosition(camera.center)) return;
      requestMove((engine) =>
        options?.animated ? engine.animateCamera(camera, ANIMATION) : engine.setCamera(camera),
      );
    },
  }));

  useEffect(() => {
    // Apple Maps does not ask by itself. On Android the app asks after sign-in.
    if (showsUserLocation && isIos()) requestForegroundPermissionsAsync().catch(logger.warn);
  }, [showsUserLocation]);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        const hadSize = size.current.height > 0;
        size.current = nativeEvent.layout;
        if (!hadSize) move();
      }}
      onTouchStart={() => {
        if (isReady) lastMover.current = 'user';
      }}
      style={StyleSheet.absoluteFill}
    >
      {/* On Android, a map that was hidden before it was ready stays empty, so it starts over. */}
      {(isReady || isFocused) && (
        <NativeMapView
          {...props}
          mapType={mapType}
          moveOnMarkerPress={false}
          onLongPress={({ nativeEvent }) => onLongPress?.(nativeEvent.coordinate)}
          onMapReady={() => {
            setReadyCount((count) => count + 1);
            onMapReady?.();
          }}
          onPress={({ nativeEvent }) => {
            if (nativeEvent.action !== 'marker-press') onPress?.(nativeEvent.coordinate);
          }}
          onRegionChangeComplete={(region) =>
            onRegionChangeComplete?.(region, { isInitial: !lastMover.current })
          }
          onRegionChangeStart={(_, { isGesture }) => {
            if (isGesture) lastMover.current = 'user';
            if (lastMover.current !== 'user') return;
            latestMove.current = undefined;
            onGesture?.();
          }}
          pitchEnabled={false}
          ref={map}
          rotateEnabled={false}
          showsCompass={false}
          showsMyLocationButton={false}
          showsPointsOfInterests={showsPointsOfInterest}
          // On iOS, a hidden map would go on locating the user. Android's map stops by itself.
          showsUserLocation={showsUserLocation && (isFocused || isAndroid())}
          style={StyleSheet.absoluteFill}
          toolbarEnabled={toolbarEnabled}
          // Android never changes it after the start. There, `customMapStyle` makes the map dark.
          userInterfaceStyle={isAndroid() ? 'light' : userInterfaceStyle}
        >
          {/* Apple Maps draws shapes in the order of mounting, so base tiles must not come last. */}
          <EngineRestarts key={String(mapType === 'none')} value={Math.max(0, readyCount - 1)}>
            {children}
          </EngineRestarts>
        </NativeMapView>
      )}
    </View>
  );
}

/** Fills its parent. The native view cannot change its engine, so a new provider remounts it. */
export const MapView = (props: MapViewProps) => <EngineView {...props} key={props.provider} />;
