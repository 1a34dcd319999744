import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Marker, type MapMarker as NativeMarker } from 'react-native-maps';
import { isValidPosition } from '@/vocabulary/positions';
import { isAndroid } from '../device';
import type { MapMarkerProps } from './types';

const CENTER = { x: 0.5, y: 0.5 };

export function MapMarker({
  anchor = CENTER,
  children,
  id,
  onPress,
  position,
  ...props
}: MapMarkerProps) {
  const marker = useRef<NativeMarker>(null);
  const [size, setSize] = useState({ height: 0, shrinkCount: 0, width: 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the snapshot is stale when these change
  useEffect(() => {
    const frame = requestAnimationFrame(() => marker.current?.redraw());
    return () => cancelAnimationFrame(frame);
  }, [children, id, size]);

  if (!isValidPosition(position)) return null;
  return (
    <Marker
      {...props}
      anchor={anchor}
      // Apple Maps ignores `anchor`.
      centerOffset={{ x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height }}
      coordinate={{ latitude: position.latitude, longitude: position.longitude }}
      flat
      // Android reads `zIndex` only when it creates the marker, and the view of Apple Maps only grows.
      key={isAndroid() ? props.zIndex : size.shrinkCount}
      onPress={onPress && (() => onPress())}
      ref={marker}
      stopPropagation
      tracksViewChanges={false}
    >
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => {
          const { height, width } = nativeEvent.layout;
          setSize((last) => {
            const hasShrunk = height < last.height || width < last.width;
            return { height, shrinkCount: last.shrinkCount + Number(hasShrunk), width };
          });
        }}
      >
        {children}
      </View>
    </Marker>
  );
}
