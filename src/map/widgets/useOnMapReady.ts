import { useState } from 'react';
import { useTimeout } from '@/ui/base/useTimeout';

/** Native maps sometimes never report that they are ready. */
const READY_TIMEOUT = 1000;

export function useOnMapReady() {
  const [isMapReady, setIsMapReady] = useState(false);
  const onMapReady = () => setIsMapReady(true);
  useTimeout(onMapReady, isMapReady ? undefined : READY_TIMEOUT);
  return { isMapReady, onMapReady };
}
