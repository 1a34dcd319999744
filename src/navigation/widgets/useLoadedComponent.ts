import { type ComponentType, useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import type { Load } from '../model/screens';

const RETRY_DELAY = 3000;

/**
 * Loads a component that is too large for its screen's own code; `undefined` until then. Unlike
 * `React.lazy`, it survives a failed download and retries.
 */
export function useLoadedComponent<Props>(load: Load<Props>): ComponentType<Props> | undefined {
  const [module, setModule] = useState<Awaited<ReturnType<Load<Props>>>>();
  useEffect(() => {
    let isActive = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const attempt = () =>
      load().then(setModule, (error) => {
        logger.warn('Navigation: The code of a component did not load', error);
        if (isActive) timer = setTimeout(attempt, RETRY_DELAY);
      });
    attempt();
    return () => {
      isActive = false;
      clearTimeout(timer);
    };
  }, [load]);
  return module?.default;
}
