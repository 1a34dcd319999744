/** Runs `task` at most once per `delay`, on both the leading and the trailing edge. */
export function throttle(task: () => void, delay: number): () => void {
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

  return () => {
    isPending = true;
    if (!timer) run();
  };
}
