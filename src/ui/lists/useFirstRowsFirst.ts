import { useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';

/** More than fit on a tablet's screen in two columns. */
const FIRST_ROWS = 60;
const LONG_LIST = 500;

/**
 * The list lays out all its rows before it shows any, which takes a while for thousands. Returns
 * only the first rows of a long list until they have been painted once.
 */
export function useFirstRowsFirst<Item>(data: readonly Item[]): readonly Item[] {
  const [isPainted, setIsPainted] = useState(false);
  const isPartial = !isPainted && data.length > LONG_LIST;
  useEffect(
    () => (isPartial ? afterInteractions(() => setIsPainted(true)) : undefined),
    [isPartial],
  );
  return isPartial ? data.slice(0, FIRST_ROWS) : data;
}
