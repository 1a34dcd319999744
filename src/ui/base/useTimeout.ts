import { useEffect } from 'react';
import { isNumber } from '@/core/numbers';
import { useLatest } from './useLatest';

/** Calls back once, `delay` milliseconds after that delay was set; without a number never. */
export function useTimeout(callback: () => void, delay: number | undefined): void {
  const latest = useLatest(callback);
  useEffect(() => {
    if (!isNumber(delay)) return;
    const timer = setTimeout(() => latest.current(), delay);
    return () => clearTimeout(timer);
  }, [delay, latest]);
}
