import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { settings } from '@/core/settings';
import { isValidLatitude, isValidLongitude } from '@/vocabulary/positions';

interface Coordinates {
  latitude?: number | null;
  longitude?: number | null;
}

const getLocation = ({ latitude, longitude }: Coordinates): string =>
  isValidLatitude(latitude) && isValidLongitude(longitude) ? `${latitude},${longitude}` : '';

async function hasStreetView(location: string, signal: AbortSignal): Promise<boolean> {
  const query = `key=${settings.streetViewKey}&location=${location}`;
  const url = `${settings.streetViewUrl}/maps/api/streetview/metadata?${query}`;
  const response = await fetch(url, { signal });
  if (!response.ok) throw new Error(`Street view: the service answered ${response.status}`);
  const { status } = (await response.json()) as { status?: string };
  return status === 'OK';
}

/**
 * Whether street view imagery exists at a position. The check sends the position to a third party,
 * so it runs only if the user has the permission, and only when the coordinates change.
 */
export function useStreetViewAvailable(
  position: Coordinates | null | undefined,
  isAllowed: boolean,
): boolean {
  const location = isAllowed && position ? getLocation(position) : '';
  const [seen, setSeen] = useState('');
  useEffect(() => {
    if (!location) return;
    const controller = new AbortController();
    hasStreetView(location, controller.signal).then(
      (isThere) => setSeen(isThere ? location : ''),
      (error: unknown) => controller.signal.aborted || logger.warn(error),
    );
    return () => controller.abort();
  }, [location]);
  return location !== '' && location === seen;
}
