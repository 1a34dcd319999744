import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { PrepareSearch } from '@/core/listSearch';
import type { State } from '@/core/types';

/** Half a frame, which leaves time for the keyboard's animation. */
const SLICE_DURATION = 8;

/**
 * Returns props for a `SearchBar`. While it has focus, the list's texts are formatted in short
 * slices, so that the first keystroke finds them ready.
 */
export function useSearchPreparation(prepare: PrepareSearch) {
  const store = useStore<State>();
  const [hasFocus, setHasFocus] = useState(false);

  useEffect(() => {
    if (!hasFocus) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const schedule = () => {
      timer ??= setTimeout(() => {
        timer = undefined;
        if (!prepare(store.getState(), Date.now() + SLICE_DURATION)) schedule();
      }, 0);
    };
    schedule();
    // The list may arrive or change after the field gets focus.
    const unsubscribe = store.subscribe(schedule);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [hasFocus, prepare, store]);

  return { onBlur: () => setHasFocus(false), onFocus: () => setHasFocus(true) };
}
