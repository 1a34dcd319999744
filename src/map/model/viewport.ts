import { toLatitude, toY, wrapLongitude } from '@/platform/map/bounds';
import type { EdgePadding, MapRegion } from '@/platform/map/types';
import type { Position } from '@/vocabulary/basics';

/** What a map shows, and its width on the screen. */
export interface Viewport extends MapRegion {
  readonly width: number;
}

/** Longitudes are not wrapped, so `west` is always less than `east`. */
export type BoundingBox = [west: number, south: number, east: number, north: number];

export const TILE_SIZE = 256;

const getDegreesPerPixel = ({ longitudeDelta, width }: Viewport): number => longitudeDelta / width;

export const getZoom = (viewport: Viewport): number =>
  Math.log2(360 / TILE_SIZE / getDegreesPerPixel(viewport));

/** The visible area plus `margin` screens on each side. */
export function getBoundingBox(viewport: Viewport, margin = 0): BoundingBox {
  const { latitude, latitudeDelta, longitude, longitudeDelta } = viewport;
  const dx = longitudeDelta * (0.5 + margin);
  const dy = latitudeDelta * (0.5 + margin);
  return [longitude - dx, latitude - dy, longitude + dx, latitude + dy];
}

export const isInBox = (box: BoundingBox, { latitude, longitude }: Position): boolean =>
  latitude >= box[1] &&
  latitude <= box[3] &&
  (((longitude - box[0]) % 360) + 360) % 360 <= box[2] - box[0];

/** The camera centre that puts `position` in the middle of the area inside `padding`. */
export function getCenterFor(
  position: Position,
  viewport: Viewport,
  { bottom, left, right, top }: EdgePadding,
): Position {
  const scale = getDegreesPerPixel(viewport) / 2;
  return {
    latitude: toLatitude(toY(position.latitude) - (bottom - top) * scale),
    longitude: wrapLongitude(position.longitude - (left - right) * scale),
  };
}

/** Whether `position` lies under `padding` at the bottom or the left, where the sheet can be. */
export function isUnderSheet(
  position: Position,
  viewport: Viewport,
  { bottom, left }: EdgePadding,
): boolean {
  const [west, south] = getBoundingBox(viewport);
  const scale = getDegreesPerPixel(viewport);
  return (
    toY(position.latitude) - toY(south) < bottom * scale ||
    wrapLongitude(position.longitude, viewport.longitude) - west < left * scale
  );
}
