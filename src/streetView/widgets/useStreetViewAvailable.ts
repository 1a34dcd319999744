import { useEffect, useState } from 'react';
import { buildSettings } from '@/core/buildSettings';
import { logger } from '@/core/logger';
import { getPath } from '@/core/records';
import { http } from '@/server/model/http';
import {
  getDistanceBetweenPositions,
  isValidLatitude,
  isValidLongitude,
} from '@/vocabulary/positions';

interface Coordinates {
  latitude?: number | null;
  longitude?: number | null;
}

const RETRY_DELAY = 60_000;
/** In metres. A result holds this far until the next, so a moving vehicle's button stays put. */
const SAME_AREA = 5000;

const getLocation = ({ latitude, longitude }: Coordinates): string =>
  isValidLatitude(latitude) && isValidLongitude(longitude) ? `${latitude},${longitude}` : '';

function toPosition(location: string) {
  const [latitude, longitude] = location.split(',').map(Number);
  return { latitude, longitude };
}

/**
 * Asks the maps service whether it has imagery. A failed request counts as no, and is repeated.
 * Returns a function that cancels the check.
 */
export function checkStreetView(
  { location, radius }: { location: string; radius?: number },
  onResult: (isAvailable: boolean) => void,
): () => void {
  const query = `key=${buildSettings.streetViewKey}&location=${location}${radius ? `&radius=${radius}` : ''}`;
  const url = `${buildSettings.streetViewUrl}/maps/api/streetview/metadata?${query}`;
  const controller = new AbortController();
  const { signal } = controller;
  let timer: ReturnType<typeof setTimeout>;

  async function check() {
    try {
      const { body } = await http.get(url, { isThirdParty: true, isUrlSecret: true, signal });
      if (!signal.aborted) onResult(getPath(body, 'status') === 'OK');
    } catch (error) {
      if (signal.aborted) return;
      logger.warn(error);
      onResult(false);
      timer = setTimeout(check, RETRY_DELAY);
    }
  }
  check();

  return () => {
    clearTimeout(timer);
    controller.abort();
  };
}

/**
 * Whether street view imagery exists at a position. The check sends the position to a third party,
 * so it runs only if the user has the permission, and only when the coordinates change.
 */
export function useStreetViewAvailable(
  position: Coordinates | null | undefined,
  isAllowed: boolean,
): boolean {
  const location =
    isAllowed && buildSettings.streetViewUrl && position ? getLocation(position) : '';
  const [seen, setSeen] = useState('');
  useEffect(() => {
    if (!location) return;
    return checkStreetView({ location }, (isAvailable) => setSeen(isAvailable ? location : ''));
  }, [location]);
  return (
    location !== '' &&
    seen !== '' &&
    getDistanceBetweenPositions(toPosition(location), toPosition(seen)) < SAME_AREA
  );
}
