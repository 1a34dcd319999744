import { isNumber } from '@/core/numbers';
import type { MapRegion } from '@/platform/map/types';

/** Europe and Africa. */
export const INITIAL_MAP_REGION: MapRegion = {
  latitude: 41.7,
  latitudeDelta: 83.86,
  longitude: 11.69,
  longitudeDelta: 42.1,
};

export const isValidRegion = (region: Partial<MapRegion> | undefined): region is MapRegion =>
  isNumber(region?.latitude) &&
  isNumber(region.latitudeDelta) &&
  isNumber(region.longitude) &&
  isNumber(region.longitudeDelta);

/** Falls back to the default region if the map has not been shown before. */
export const getInitialMapRegion = (region: Partial<MapRegion> | undefined): MapRegion =>
  isValidRegion(region) ? region : INITIAL_MAP_REGION;
