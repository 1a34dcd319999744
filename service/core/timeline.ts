/** Schedules tasks on the simulation's clock, which can be stopped and fast-forwarded. */
export interface Timeline {
  after(delay: number, task: () => void): void;
  /** Runs at most once per `advance`; `rounds` is the number of intervals that have passed. */
  every(interval: number, task: (rounds: number) => void): void;
  /** Runs the tasks that fall due, in order, including those that they schedule. */
  advance(milliseconds: number): void;
}

export function createTimeline(): Timeline {
  const queue: { due: number; task(): void }[] = [];
  let now = 0;
  let target = 0;

  const after: Timeline['after'] = (delay, task) => {
    const due = now + delay;
    queue.splice(queue.findLastIndex((entry) => entry.due <= due) + 1, 0, { due, task });
  };

  return {
    after,
    every(interval, task) {
      const repeat = () => {
        const rounds = 1 + Math.floor((target - now) / interval);
        after(rounds * interval, repeat);
        task(rounds);
      };
      after(interval, repeat);
    },
    advance(milliseconds) {
      target = now + milliseconds;
      for (let next = queue[0]; next && next.due <= target; next = queue[0]) {
        queue.shift();
        now = next.due;
        next.task();
      }
      now = target;
    },
  };
}
