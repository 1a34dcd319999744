import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Marker, type MapMarker as NativeMarker } from 'react-native-maps';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import type { MapMarkerProps } from './types';
import { useTopMarker } from './useTopMarker';

const CENTER = { x: 0.5, y: 0.5 };

function MarkerView({
  anchor = CENTER,
  children,
  id,
  onPress,
  position,
  ...props
}: MapMarkerProps & { position: Position }) {
  const marker = useRef<NativeMarker>(null);
  const [size, setSize] = useState({ height: 0, shrinkCount: 0, width: 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the snapshot is stale when these change
  useEffect(() => {
    const frame = requestAnimationFrame(() => marker.current?.redraw());
    return () => cancelAnimationFrame(frame);
  }, [children, id, size]);

  // Apple Maps ignores `anchor`.
  const centerOffset = { x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height };
  const placed = { centerOffset, onPress, position, size, zIndex: props.zIndex ?? 0 };
  const { findTop, onTouchStart } = useTopMarker(placed);

  return (
    <Marker
      {...props}
      anchor={anchor}
      centerOffset={centerOffset}
      coordinate={{ latitude: position.latitude, longitude: position.longitude }}
      flat
      // The view of Apple Maps only grows.
      key={size.shrinkCount}
      onPress={() => {
        const top = findTop();
        // Apple Maps has opened the callout of this marker.
        if (top !== placed) marker.current?.hideCallout();
        top.onPress?.();
      }}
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
        onTouchStart={onTouchStart}
        // So that touches are measured from this view's corner, not from that of its children.
        pointerEvents="box-only"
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
export const MapMarker = ({ position, ...props }: MapMarkerProps) =>
  isValidPosition(position) && <MarkerView {...props} key={props.zIndex} position={position} />;
