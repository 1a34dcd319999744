import { requestForegroundPermissionsAsync } from 'expo-location';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMapView from 'react-native-maps';
import { logger } from '@/core/logger';
import { isValidPosition } from '@/vocabulary/positions';
import { isIos } from '../device';
import { getBounds, wrapLongitude } from './bounds';
import type { MapViewProps } from './types';

const ANIMATION = { duration: 300 };

/** Fills its parent. */
export function MapView({
  onLongPress,
  onPanDrag,
  onPress,
  onRegionChangeComplete,
  ref,
  showsPointsOfInterest = false,
  showsUserLocation = false,
  toolbarEnabled = false,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  // Only Google's engine reports whether a gesture moved the map, so we watch the touches ourselves.
  const hasMoved = useRef(false);

  useImperativeHandle(ref, () => ({
    fitToCoordinates(positions, options) {
      const bounds = getBounds(positions);
      if (!bounds) return;
      hasMoved.current = true;
      const { east, north, south, west } = bounds;
      // The point in the middle tells the engine which way round the globe the box goes.
      const corners = [
        { latitude: south, longitude: wrapLongitude(west) },
        { latitude: south, longitude: wrapLongitude((west + east) / 2) },
        { latitude: north, longitude: wrapLongitude(east) },
      ];
      map.current?.fitToCoordinates(corners, options);
    },
    getCamera: async () => map.current?.getCamera().catch(() => undefined),
    setCamera(camera, options) {
      if (!isValidPosition(camera.center)) return;
      hasMoved.current = true;
      if (options?.animated) map.current?.animateCamera(camera, ANIMATION);
      else map.current?.setCamera(camera);
    },
  }));

  useEffect(() => {
    // Apple Maps does not ask by itself. On Android the app asks once, after sign-in.
    if (showsUserLocation && isIos()) requestForegroundPermissionsAsync().catch(logger.warn);
  }, [showsUserLocation]);

  return (
    <View
      onTouchStart={() => {
        hasMoved.current = true;
      }}
      style={StyleSheet.absoluteFill}
    >
      <NativeMapView
        {...props}
        // The native view cannot change its engine.
        key={props.provider}
        moveOnMarkerPress={false}
        onLongPress={({ nativeEvent }) => onLongPress?.(nativeEvent.coordinate)}
        onPanDrag={onPanDrag && (() => onPanDrag())}
        onPress={({ nativeEvent }) => {
          if (nativeEvent.action !== 'marker-press') onPress?.(nativeEvent.coordinate);
        }}
        onRegionChangeComplete={(region, details) => {
          if (details.isGesture) hasMoved.current = true;
          onRegionChangeComplete?.(region, { isInitial: !hasMoved.current });
        }}
        pitchEnabled={false}
        ref={map}
        rotateEnabled={false}
        showsCompass={false}
        showsMyLocationButton={false}
        showsPointsOfInterests={showsPointsOfInterest}
        showsUserLocation={showsUserLocation}
        style={StyleSheet.absoluteFill}
        toolbarEnabled={toolbarEnabled}
      />
    </View>
  );
}
