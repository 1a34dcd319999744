import { Circle, Polygon, Polyline, UrlTile } from 'react-native-maps';
import { isValidNumber } from '@/core/numbers';
import { isValidPosition } from '@/vocabulary/positions';
import type { MapCircleProps, MapPolygonProps, MapPolylineProps, MapTilesProps } from './types';

/** Below all shapes, the base map lowest. */
export const MapTiles = (props: MapTilesProps) => (
  <UrlTile {...props} zIndex={props.shouldReplaceMapContent ? -2 : -1} />
);

export function MapPolyline({ coordinates, lineDashPattern, ...props }: MapPolylineProps) {
  const valid = coordinates.filter(isValidPosition);
  if (valid.length < 2) return null;
  // Google's engine reads the pattern in pairs of dash and gap.
  const pattern = lineDashPattern && [...lineDashPattern, ...lineDashPattern];
  return <Polyline {...props} coordinates={valid} lineDashPattern={pattern} />;
}

export function MapPolygon({ coordinates, ...props }: MapPolygonProps) {
  const valid = coordinates.filter(isValidPosition);
  return valid.length < 3 ? null : <Polygon {...props} coordinates={valid} />;
}

export const MapCircle = ({ center, radius, ...props }: MapCircleProps) =>
  isValidPosition(center) && isValidNumber(radius) && radius > 0 ? (
    <Circle {...props} center={center} radius={radius} />
  ) : null;
