import {
  circle,
  type LatLngTuple,
  type Map as LeafletMap,
  type Path,
  polygon,
  polyline,
  tileLayer,
} from 'leaflet';
import { useEffect } from 'react';
import { isValidNumber } from '@/core/numbers';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { wrapLongitude } from './bounds';
import { useLeafletMap, useLongitudeInView } from './leafletMap';
import type { MapCircleProps, MapPolygonProps, MapPolylineProps, MapTilesProps } from './types';

export function MapTiles({
  maximumZ,
  shouldReplaceMapContent,
  tileSize,
  urlTemplate,
}: MapTilesProps) {
  const map = useLeafletMap();
  useEffect(() => {
    const tiles = tileLayer(urlTemplate, {
      className: shouldReplaceMapContent ? 'map-base-tiles' : '',
      maxZoom: maximumZ,
      tileSize,
      updateWhenIdle: false,
      zIndex: shouldReplaceMapContent ? 1 : 2,
    }).addTo(map);
    return () => void tiles.remove();
  }, [map, maximumZ, shouldReplaceMapContent, tileSize, urlTemplate]);
  return null;
}

/** Each point lies next to the one before it, so a line can cross the date line. */
function toPath(coordinates: readonly Position[], start: number): LatLngTuple[] {
  let previous = start;
  return coordinates.filter(isValidPosition).map(({ latitude, longitude }) => {
    previous = wrapLongitude(longitude, previous);
    return [latitude, previous];
  });
}

/** Returns a function that removes the shape. SVG has no z-index, so the elements are kept in order. */
function addShape(map: LeafletMap, shape: Path, testID: string | undefined, zIndex = 0) {
  const element = shape.addTo(map).getElement();
  if (element instanceof SVGElement) {
    if (testID) element.dataset.testid = testID;
    element.dataset.z = String(zIndex);
    [...(element.parentElement?.children ?? [])]
      .find((other) => Number(other.getAttribute('data-z')) > zIndex)
      ?.before(element);
  }
  return () => void shape.remove();
}

const getStroke = (color: string, weight: number) => ({ color, interactive: false, weight });
const getFill = (fillColor: string) => ({ fillColor, fillOpacity: 1 });

export function MapPolyline({
  coordinates,
  lineDashPattern,
  strokeColor,
  strokeWidth,
  testID,
  zIndex,
}: MapPolylineProps) {
  const map = useLeafletMap();
  const start = useLongitudeInView(map, coordinates.find(isValidPosition)?.longitude);
  const dashArray = lineDashPattern?.join(' ');
  useEffect(() => {
    const path = toPath(coordinates, start);
    if (path.length < 2) return;
    const line = polyline(path, {
      ...getStroke(strokeColor, strokeWidth),
      dashArray,
      lineCap: dashArray ? 'butt' : 'round',
    });
    return addShape(map, line, testID, zIndex);
  }, [coordinates, dashArray, map, start, strokeColor, strokeWidth, testID, zIndex]);
  return null;
}

export function MapPolygon({
  coordinates,
  fillColor,
  strokeColor,
  strokeWidth,
  testID,
  zIndex,
}: MapPolygonProps) {
  const map = useLeafletMap();
  const start = useLongitudeInView(map, coordinates.find(isValidPosition)?.longitude);
  useEffect(() => {
    const path = toPath(coordinates, start);
    if (path.length < 3) return;
    const area = polygon(path, { ...getStroke(strokeColor, strokeWidth), ...getFill(fillColor) });
    return addShape(map, area, testID, zIndex);
  }, [coordinates, fillColor, map, start, strokeColor, strokeWidth, testID, zIndex]);
  return null;
}

export function MapCircle({
  center,
  fillColor,
  radius,
  strokeColor,
  strokeWidth,
  testID,
  zIndex,
}: MapCircleProps) {
  const map = useLeafletMap();
  const longitude = useLongitudeInView(map, center?.longitude);
  useEffect(() => {
    if (!isValidPosition(center) || !isValidNumber(radius) || radius < 0) return;
    const options = { ...getStroke(strokeColor, strokeWidth), ...getFill(fillColor), radius };
    return addShape(map, circle([center.latitude, longitude], options), testID, zIndex);
  }, [center, fillColor, longitude, map, radius, strokeColor, strokeWidth, testID, zIndex]);
  return null;
}
