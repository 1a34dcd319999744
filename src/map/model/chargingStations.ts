import { getLocationsFromSearchResponse } from '@/addresses/model/geocoding';
import type { MapLocation } from '@/addresses/model/locations';
import { buildSettings } from '@/core/buildSettings';
import { getDeviceLocale } from '@/intl/model/deviceLocale';
import { wrapLongitude } from '@/platform/map/bounds';
import { http } from '@/server/model/http';
import { getBoundingBox, getZoom, type Viewport } from './viewport';

const CATEGORY = encodeURIComponent('Electric Vehicle Charging Station');
const FETCH_LIMIT = 1000;
const ZOOM_LEVEL_RELEASE = 10;

const formatCorner = (latitude: number, longitude: number) =>
  encodeURIComponent(`${latitude},${wrapLongitude(longitude)}`);

/** The query parameters for the visible area; `undefined` while the map is zoomed out too far. */
export function getSearchArea(viewport: Viewport): string | undefined {
  const zoom = getZoom(viewport);
  if (!Number.isFinite(zoom) || zoom <= ZOOM_LEVEL_RELEASE) return undefined;
  const [west, south, east, north] = getBoundingBox(viewport);
  return `topLeft=${formatCorner(north, west)}&btmRight=${formatCorner(south, east)}`;
}

/** Rejects if the request fails. */
export async function fetchChargingStations(
  area: string,
  signal: AbortSignal,
): Promise<MapLocation[]> {
  const key = encodeURIComponent(buildSettings.mapServiceKey);
  const query = `limit=${FETCH_LIMIT}&key=${key}&language=${getDeviceLocale()}&${area}`;
  const url = `${buildSettings.mapServiceUrl}/search/2/poiSearch/${CATEGORY}.json?${query}`;
  return getLocationsFromSearchResponse((await http.get(url, { isThirdParty: true, signal })).body);
}
