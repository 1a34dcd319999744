import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { geocode } from '../../model/geocoding';
import type { MapLocation } from '../../model/locations';

interface SearchResult {
  readonly hasFailed: boolean;
  readonly locations: readonly MapLocation[];
  readonly term: string;
}

const NO_RESULT: SearchResult = { hasFailed: false, locations: [], term: '' };

/** The places found for `term`. Those of the previous term stay until the response arrives. */
export function useLocationSearch(term: string) {
  const [result, setResult] = useState(NO_RESULT);
  const isPending = term !== result.term;
  if (isPending && term === '') setResult(NO_RESULT);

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
    locations: result.locations,
    retry: () => setResult(NO_RESULT),
  };
}
