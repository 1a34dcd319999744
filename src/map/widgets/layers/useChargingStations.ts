import { useEffect, useState } from 'react';
import type { MapLocation } from '@/addresses/model/locations';
import { logger } from '@/core/logger';
import { fetchChargingStations, getSearchArea } from '../../model/chargingStations';
import type { Viewport } from '../../model/viewport';

interface Result {
  readonly hasFailed: boolean;
  readonly stations: readonly MapLocation[];
}

const NO_RESULT: Result = { hasFailed: false, stations: [] };

/** After a pan, the previous stations stay until the response arrives, so that they do not flicker. */
export function useChargingStations(isShown: boolean, viewport: Viewport): Result {
  const [result, setResult] = useState(NO_RESULT);
  const area = isShown ? getSearchArea(viewport) : undefined;

  useEffect(() => {
    if (!area) return;
    const controller = new AbortController();
    const { signal } = controller;
    fetchChargingStations(area, signal).then(
      (stations) => {
        if (!signal.aborted) setResult({ hasFailed: false, stations });
      },
      (error) => {
        if (signal.aborted) return;
        logger.warn('Map: The charging stations did not load', error);
        setResult({ hasFailed: true, stations: [] });
      },
    );
    return () => controller.abort();
  }, [area]);

  return area ? result : NO_RESULT;
}
