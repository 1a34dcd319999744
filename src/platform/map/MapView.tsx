import { useIsFocused } from '@react-navigation/native';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMapView, { type Camera } from 'react-native-maps';
import { logger } from '@/core/logger';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { isAndroid, isIos } from '../device';
import { getBounds, limitPadding, toLatitude, toY, wrapLongitude } from './bounds';
import type { MapRegion, MapViewProps } from './types';
import { type AppleMap, AppleMapContext } from './useTopMarker';

const ANIMATION = { duration: 300 };

type Move = (map: NativeMapView, size: Size) => void;

interface Size {
  readonly height: number;
  readonly width: number;
}

/** Google's engine reports a negative span across the date line. */
const toRegion = (region: MapRegion): MapRegion =>
  region.longitudeDelta < 0 ? { ...region, longitudeDelta: region.longitudeDelta + 360 } : region;

/** Shows `region` in a view of the same width, and keeps its scale in any other. */
const toCamera = (region: MapRegion, width: number): Camera => {
  const { latitude, latitudeDelta, longitude, longitudeDelta } = region;
  const y = (toY(latitude - latitudeDelta / 2) + toY(latitude + latitudeDelta / 2)) / 2;
  const zoom = Math.log2((360 * width) / 256 / longitudeDelta);
  return { center: { latitude: toLatitude(y), longitude }, heading: 0, pitch: 0, zoom };
};

/**
 * Whether Apple Maps animates a move to `center`. It jumps to places out of view, and ignores a move to
 * where it is. In both cases `animateCamera` would suppress the next region event, and markers be missing.
 */
function canGlideTo(center: Position, region: MapRegion): boolean {
  const distance = Math.max(
    Math.abs(center.latitude - region.latitude) / region.latitudeDelta,
    Math.abs(wrapLongitude(center.longitude - region.longitude)) / region.longitudeDelta,
  );
  return distance > 0.05 && distance < 0.5;
}

function EngineView({
  children,
  initialRegion,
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
  const isApple = isIos() && props.provider !== 'google';
  const isFocused = useIsFocused();
  const map = useRef<NativeMapView>(null);
  // Only Google's engine reports whether a gesture moved the map, so we watch the touches ourselves.
  const lastMover = useRef<'app' | 'user'>(undefined);

  // The engines drop a move until they are ready, and Google's throws if it has no size yet.
  const readyMap = useRef<NativeMapView>(null);
  const size = useRef<Size>({ height: 0, width: 0 });
  const latestMove = useRef<Move>(undefined);

  const move = () => {
    const engine = map.current;
    const isReady = engine !== null && engine === readyMap.current;
    if (!isReady || !latestMove.current || !size.current.height) return;
    lastMover.current = 'app';
    latestMove.current(engine, size.current);
  };
  const requestMove = (newMove: Move) => {
    latestMove.current = newMove;
    move();
  };

  // On Android, a map that is hidden and shown again starts another engine and never frees the old one.
  // So it is unmounted while it is hidden, and reopens where it was left.
  const lastRegion = useRef(initialRegion);
  const lastCamera = useRef<Camera>(undefined);
  const [firstRegion] = useState(initialRegion);
  const [firstCamera, setFirstCamera] = useState<Camera>();
  useEffect(() => {
    if (isFocused) return;
    if (isAndroid()) setFirstCamera(lastCamera.current);
    if (lastMover.current) lastMover.current = 'app';
  }, [isFocused]);
  // The first region can arrive before `onMapReady`.
  const isInitial = () => map.current !== readyMap.current || !lastMover.current;
  const rememberRegion = (region: MapRegion) => {
    lastRegion.current = toRegion(region);
    lastCamera.current = toCamera(lastRegion.current, size.current.width);
    if (!isInitial()) latestMove.current = undefined;
  };

  const [appleMap] = useState<AppleMap>(() => ({
    getDegreesPerPixel: () => lastRegion.current.longitudeDelta / size.current.width,
    markers: new Set(),
  }));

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
      // Until an Apple map is touched after its screen returns, it may not be in the window yet.
      const canAnimate =
        !isApple || (lastMover.current === 'user' && canGlideTo(camera.center, lastRegion.current));
      requestMove((engine) => {
        if (options?.animated && canAnimate) engine.animateCamera(camera, ANIMATION);
        else engine.setCamera(camera);
      });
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
        lastMover.current = 'user';
      }}
      style={StyleSheet.absoluteFill}
    >
      {(isFocused || isIos()) && (
        <NativeMapView
          {...props}
          initialCamera={firstCamera}
          // Not when the map reopens: fitting it into the view of a turned phone would change the zoom.
          initialRegion={firstCamera ? undefined : firstRegion}
          mapType={mapType}
          // Android shows the toolbar only after a press that may also move the map.
          moveOnMarkerPress={toolbarEnabled}
          onLongPress={({ nativeEvent }) => onLongPress?.(nativeEvent.coordinate)}
          onMapReady={() => {
            readyMap.current = map.current;
            lastMover.current = undefined;
            move();
            onMapReady?.();
          }}
          // Google's engine on iOS reports a press on a name of the map only here.
          onPoiClick={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
          onPress={({ nativeEvent }) => {
            if (nativeEvent.action !== 'marker-press') onPress?.(nativeEvent.coordinate);
          }}
          onRegionChange={rememberRegion}
          onRegionChangeComplete={(region) => {
            rememberRegion(region);
            onRegionChangeComplete?.(toRegion(region), { isInitial: isInitial() });
          }}
          onRegionChangeStart={(_, { isGesture }) => {
            if (isGesture) lastMover.current = 'user';
            if (lastMover.current === 'user') onGesture?.();
          }}
          pitchEnabled={false}
          // On Android, the map's names would take the presses on markers that cover them.
          poiClickEnabled={false}
          ref={map}
          rotateEnabled={false}
          showsCompass={false}
          showsMyLocationButton={false}
          showsPointsOfInterests={showsPointsOfInterest}
          // A hidden map would go on locating the user.
          showsUserLocation={showsUserLocation && isFocused}
          style={StyleSheet.absoluteFill}
          toolbarEnabled={toolbarEnabled}
          // Android never changes it after the start. There, `customMapStyle` makes the map dark.
          userInterfaceStyle={isAndroid() ? 'light' : userInterfaceStyle}
        >
          {/* Apple Maps draws shapes in the order of mounting, so base tiles must not come last. */}
          <AppleMapContext key={String(mapType === 'none')} value={isApple ? appleMap : undefined}>
            {children}
          </AppleMapContext>
        </NativeMapView>
      )}
    </View>
  );
}

/** Fills its parent. The native view cannot change its engine, so a new provider remounts it. */
export const MapView = (props: MapViewProps) => <EngineView {...props} key={props.provider} />;
