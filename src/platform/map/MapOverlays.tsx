import { PixelRatio } from 'react-native';
import { Circle, Polygon, Polyline, UrlTile } from 'react-native-maps';
import { isValidNumber } from '@/core/numbers';
import { isValidPosition } from '@/vocabulary/positions';
import { isAndroid } from '../device';
import type { MapCircleProps, MapPolygonProps, MapPolylineProps, MapTilesProps } from './types';

/** Android takes some lengths in physical pixels. */
const toNativeLength = (length: number) => (isAndroid() ? PixelRatio.get() * length : length);

/** Below all shapes, the base map lowest. */
export const MapTiles = (props: MapTilesProps) => (
  <UrlTile {...props} zIndex={props.shouldReplaceMapContent ? -2 : -1} />
);

export function MapPolyline({ coordinates, lineDashPattern, ...props }: MapPolylineProps) {
  const valid = coordinates.filter(isValidPosition);
  if (valid.length < 2) return null;
  const dashes = lineDashPattern && {
    // Android reads pairs of dash and gap, and turns round-capped dashes into dots.
    lineCap: 'butt' as const,
    lineDashPattern: [...lineDashPattern, ...lineDashPattern].map(toNativeLength),
  };
  return <Polyline {...props} {...dashes} coordinates={valid} />;
}

export function MapPolygon({ coordinates, ...props }: MapPolygonProps) {
  const valid = coordinates.filter(isValidPosition);
  return valid.length < 3 ? null : <Polygon {...props} coordinates={valid} />;
}

export const MapCircle = ({ center, radius, strokeWidth, ...props }: MapCircleProps) =>
  isValidPosition(center) && isValidNumber(radius) && radius > 0 ? (
    <Circle {...props} center={center} radius={radius} strokeWidth={toNativeLength(strokeWidth)} />
  ) : null;
