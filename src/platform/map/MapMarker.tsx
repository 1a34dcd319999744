import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Marker, type MapMarker as NativeMarker } from 'react-native-maps';
import { isValidPosition } from '@/vocabulary/positions';
import type { MapMarkerProps } from './types';

const CENTER = { x: 0.5, y: 0.5 };

function MarkerView({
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
      // The view of Apple Maps only grows.
      key={size.shrinkCount}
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

/**
 * With another `zIndex`, a new marker replaces the old one. Android reads it only when it creates a
 * marker, and iOS would take all markers in between off the map and put them back.
 */
export const MapMarker = (props: MapMarkerProps) => <MarkerView {...props} key={props.zIndex} />;
