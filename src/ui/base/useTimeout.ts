import { useEffect } from 'react';
import { useLatest } from './useLatest';

/** Calls back once, `delay` milliseconds after that delay was set; without a number never. */
export function useTimeout(callback: () => void, delay: number | undefined): void {
  const latest = useLatest(callback);
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(() => latest.current(), delay);
    return () => clearTimeout(timer);
  }, [delay, latest]);
}
