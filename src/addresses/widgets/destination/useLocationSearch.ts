import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { useTimeout } from '@/ui/base/useTimeout';
import { geocode } from '../../model/geocoding';
import type { MapLocation } from '../../model/locations';

interface SearchResult {
  readonly hasFailed: boolean;
  readonly locations: readonly MapLocation[];
  readonly term?: string;
}

/** Long enough for most responses, so that the list does not flicker while the user types. */
const MAX_OUTDATED_DURATION = 500;

const NO_RESULT: SearchResult = { hasFailed: false, locations: [], term: '' };
/** Replaces the previous term's places if the response takes long. */
const WAITING: SearchResult = { hasFailed: false, locations: [] };

/** The places found for `term`. Those of the previous term stay for a moment while it is pending. */
export function useLocationSearch(term: string) {
  const [result, setResult] = useState(NO_RESULT);
  const isPending = term !== result.term;
  if (isPending && term === '') setResult(NO_RESULT);
  useTimeout(
    // The response may have arrived since the last render.
    () => setResult((latest) => (latest.term === term ? latest : WAITING)),
    isPending ? MAX_OUTDATED_DURATION : undefined,
  );

  useEffect(() => {
    if (!isPending) return;
    const controller = new AbortController();
    const { signal } = controller;
    geocode(term, signal).then(
      (locations) => {
        if (!signal.aborted) setResult({ hasFailed: false, locations, term });
      },
      (error) => {
        if (signal.aborted) return;
        logger.warn(error);
        setResult({ hasFailed: true, locations: [], term });
      },
    );
    return () => controller.abort();
  }, [isPending, term]);

  return {
    hasFailed: result.hasFailed && !isPending,
    isPending,
    isSlow: result === WAITING,
    locations: result.locations,
    retry: () => setResult(NO_RESULT),
  };
}
