/** Runs `task` at most once per `delay`, on both the leading and the trailing edge. */
export function throttle(task: () => void, delay: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isPending = false;

  const run = () => {
    isPending = false;
    task();
    timer = setTimeout(() => {
      timer = undefined;
      if (isPending) run();
    }, delay);
  };

  const throttled = () => {
    isPending = true;
    if (!timer) run();
  };

  /** Drops a pending trailing call. The delay still applies to the next call. */
  throttled.skip = () => {
    isPending = false;
  };

  /** Drops a pending trailing call and releases the timer. */
  throttled.cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  return throttled;
}
