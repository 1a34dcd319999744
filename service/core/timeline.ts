/** Schedules what happens by itself. It can be stopped, and catches up when it runs again. */
export interface Timeline {
  /** The time of the running task, or else the present. */
  now(): number;
  at(time: number, task: () => void): void;
  after(delay: number, task: () => void): void;
  every(interval: number, task: () => void): void;
  /** Runs the tasks that have fallen due, in order, including those that they schedule. */
  run(): void;
  /** Brings all tasks forward. */
  skip(milliseconds: number): void;
}

export function createTimeline(): Timeline {
  const queue: { due: number; task(): void }[] = [];
  let runningAt: number | undefined;
  const now = () => runningAt ?? Date.now();

  /** Where a task belongs that is due at `time`: after those due at the same time. */
  const findPlace = (time: number): number => {
    let [low, high] = [0, queue.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((queue[middle]?.due ?? 0) <= time) low = middle + 1;
      else high = middle;
    }
    return low;
  };
  const at: Timeline['at'] = (time, task) => {
    const due = Math.max(time, now());
    queue.splice(findPlace(due), 0, { due, task });
  };
  const after: Timeline['after'] = (delay, task) => at(now() + delay, task);

  return {
    now,
    at,
    after,
    every(interval, task) {
      const repeat = () => {
        after(interval, repeat);
        task();
      };
      after(interval, repeat);
    },
    run() {
      const end = Date.now();
      for (let next = queue[0]; next && next.due <= end; next = queue[0]) {
        queue.shift();
        runningAt = next.due;
        next.task();
      }
      runningAt = undefined;
    },
    skip(milliseconds) {
      for (const entry of queue) entry.due -= milliseconds;
    },
  };
}
