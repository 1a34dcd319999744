import { useEffect } from 'react';
import { isNumber } from '@/core/numbers';
import { useLatest } from './useLatest';

/** Calls back once after `delay` ms. Restarts when `delay` changes; off unless it is finite. */
export function useTimeout(callback: () => void, delay: number | undefined): void {
  const latest = useLatest(callback);
  useEffect(() => {
    if (!isNumber(delay)) return;
    const timer = setTimeout(() => latest.current(), delay);
    return () => clearTimeout(timer);
  }, [delay, latest]);
}
