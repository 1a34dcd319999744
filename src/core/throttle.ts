/** Runs `task` at once and then at most once per `delay`; the last call of a busy spell is never lost. */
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
