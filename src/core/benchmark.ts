/** One line of the speed table. */
export interface Measurement {
  name: string;
  /** The time as a part of what a plain task takes, by default the reading of the fleet's answer. */
  ratio: number;
  goal: number;
}

/**
 * What a `*.bench.ts` file exports: it measures and hands back its lines.
 *
 *     export default async ({ answer, compare }: Benchmark) => [
 *       await compare('Sorting the list', 0.1, () => sortObjects(objects)),
 *     ];
 */
export type BenchmarkFile = (
  benchmark: Benchmark,
) => readonly Measurement[] | Promise<readonly Measurement[]>;

export interface Benchmark {
  /** The service's answer for 10,000 vehicles, as text. */
  readonly response: string;
  /**
   * Times a task against `JSON.parse` of the answer. A task that changes or remembers what it works
   * on gets it fresh from `prepare`, which is not timed.
   */
  compare<Input = undefined>(
    name: string,
    goal: number,
    task: (input: Input) => unknown,
    prepare?: () => Input | Promise<Input>,
  ): Promise<Measurement>;
}

const ROUNDS = 15;

const median = (times: readonly number[]): number =>
  times.toSorted((one, other) => one - other)[Math.floor(times.length / 2)] ?? 0;

async function time(task: () => unknown): Promise<number> {
  // What the task before left behind would be cleared away at this one's expense.
  globalThis.gc?.();
  const begin = performance.now();
  const result = task();
  // Waiting for what is no promise would add a turn of the event loop.
  if (result instanceof Promise) await result;
  return performance.now() - begin;
}

/** How long a task takes as a part of what the plain one takes. */
export async function getRatio<Input = undefined>(
  baseline: () => unknown,
  task: (input: Input) => unknown,
  prepare?: () => Input | Promise<Input>,
): Promise<number> {
  const baselineTimes: number[] = [];
  const times: number[] = [];
  // Taken in turns, so that a machine that slows down slows both.
  for (let round = 0; round < ROUNDS; round += 1) {
    baselineTimes.push(await time(baseline));
    const input = (await prepare?.()) as Input;
    times.push(await time(() => task(input)));
  }
  return median(times) / median(baselineTimes);
}

export const createBenchmark = (response: string): Benchmark => ({
  response,
  compare: async (name, goal, task, prepare) => ({
    name,
    goal,
    ratio: await getRatio(() => JSON.parse(response), task, prepare),
  }),
});
