import { type ComponentType, useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { afterInteractions } from '@/platform/afterInteractions';
import type { Load } from '../model/modules';

const RETRY_DELAY = 3000;

/** Who opens a screen again sees it at once, without a flash of the loading screen. */
const loadedBefore = new WeakMap<object, unknown>();

/**
 * The component, once its code is there and the press that asked for it has come to its end. React's
 * own `lazy` would hold it back for a third of a second more.
 */
export function useLoaded<Properties extends object>(
  load: Load<Properties>,
  isWanted = true,
): ComponentType<Properties> | undefined {
  const [Component, setComponent] = useState(
    () => (isWanted ? loadedBefore.get(load) : undefined) as ComponentType<Properties> | undefined,
  );
  const [failures, setFailures] = useState(0);
  useEffect(() => {
    if (Component || !isWanted) return;
    let isAwaited = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const loading = load();
    // A failure is dealt with below, when the press has come to its end.
    loading.catch(() => undefined);
    const cancel = afterInteractions(async () => {
      try {
        const loaded = await loading;
        loadedBefore.set(load, loaded.default);
        if (isAwaited) setComponent(() => loaded.default);
      } catch (error) {
        logger.warn(`Navigation: The code of a screen did not load (${failures + 1})`, error);
        timer = setTimeout(() => isAwaited && setFailures(failures + 1), RETRY_DELAY);
      }
    });
    return () => {
      isAwaited = false;
      cancel();
      clearTimeout(timer);
    };
  }, [Component, failures, isWanted, load]);
  return Component;
}
