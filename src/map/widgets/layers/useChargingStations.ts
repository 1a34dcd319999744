import { useEffect, useState } from 'react';
import type { MapLocation } from '@/addresses/model/locations';
import { logger } from '@/core/logger';
import { fetchChargingStations, getSearchArea } from '../../model/chargingStations';
import type { Viewport } from '../../model/viewport';

const NO_STATIONS: readonly MapLocation[] = [];

/** After a pan, the previous stations stay until the response arrives, so that they do not flicker. */
export function useChargingStations(isShown: boolean, viewport: Viewport): readonly MapLocation[] {
  const [stations, setStations] = useState(NO_STATIONS);
  const area = isShown ? getSearchArea(viewport) : undefined;

  useEffect(() => {
    if (!area) return;
    const controller = new AbortController();
    const { signal } = controller;
    fetchChargingStations(area, signal).then(
      (found) => {
        if (!signal.aborted) setStations(found);
      },
      (error) => {
        if (signal.aborted) return;
        logger.warn('Map: The charging stations did not load', error);
        setStations(NO_STATIONS);
      },
    );
    return () => controller.abort();
  }, [area]);

  return area ? stations : NO_STATIONS;
}
