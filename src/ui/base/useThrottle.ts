import { useEffect, useRef, useState } from 'react';
import { throttle } from '@/core/throttle';
import { useLatest } from './useLatest';

/** Runs `task` at most once per `delay`, and never after unmount. */
export function useThrottle(task: () => void, delay: number) {
  const latest = useLatest(task);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  const [run] = useState(() =>
    throttle(() => {
      if (isMounted.current) latest.current();
    }, delay),
  );
  useEffect(() => run.cancel, [run]);
  return run;
}
