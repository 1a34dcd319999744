import { createContext, use, useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Position } from '@/vocabulary/basics';
import { degreesToRadians } from '@/vocabulary/positions';
import { wrapLongitude } from './bounds';

interface PlacedMarker {
  /** From the position to the centre of the image, in pixels. */
  readonly centerOffset: { readonly x: number; readonly y: number };
  readonly onPress?: () => void;
  readonly position: Position;
  readonly size: { readonly height: number; readonly width: number };
  readonly zIndex: number;
}

export interface AppleMap {
  getDegreesPerPixel: () => number;
  readonly markers: Set<PlacedMarker>;
}

/** Undefined on maps with another engine, which report a press to the marker on top. */
export const AppleMapContext = createContext<AppleMap | undefined>(undefined);

/** Half the width of a vehicle's pin. */
const PIN_RADIUS = 16;

/**
 * When `marker` is pressed, finds the one that is drawn on top at that point. Where markers overlap, Apple
 * Maps reports the press to any of them, so an address would take those on the vehicles that stand there.
 */
export function useTopMarker(marker: PlacedMarker) {
  const map = use(AppleMapContext);
  useEffect(() => {
    map?.markers.add(marker);
    return () => void map?.markers.delete(marker);
  }, [map, marker]);

  // In pixels from the marker's position.
  const touch = useRef({ x: 0, y: 0 });
  const { centerOffset, position, size } = marker;

  const isTouched = (other: PlacedMarker, degreesPerPixel: number) => {
    const east = wrapLongitude(other.position.longitude - position.longitude);
    const north = other.position.latitude - position.latitude;
    const stretch = Math.cos(degreesToRadians(position.latitude));
    const x = touch.current.x - east / degreesPerPixel;
    const y = touch.current.y + north / stretch / degreesPerPixel;
    return (
      Math.abs(x - other.centerOffset.x) <= other.size.width / 2 &&
      Math.abs(y - other.centerOffset.y) <= other.size.height / 2 &&
      // Beside its pin, a vehicle with a label is transparent.
      (Math.abs(x) < PIN_RADIUS || y < -PIN_RADIUS)
    );
  };

  return {
    findTop() {
      let top = marker;
      if (map) {
        const degreesPerPixel = map.getDegreesPerPixel();
        for (const other of map.markers) {
          if (other.zIndex > top.zIndex && isTouched(other, degreesPerPixel)) top = other;
        }
      }
      return top;
    },
    onTouchStart({ nativeEvent }: GestureResponderEvent) {
      touch.current = {
        x: nativeEvent.locationX - size.width / 2 + centerOffset.x,
        y: nativeEvent.locationY - size.height / 2 + centerOffset.y,
      };
    },
  };
}
