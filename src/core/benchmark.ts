/** One row of the benchmark report. */
export interface Measurement {
  name: string;
  /** Ratio to the baseline's time; by default the baseline is parsing the fleet response. */
  ratio: number;
  goal: number;
}

/**
 * The default export of a `*.bench.ts` file: runs its benchmarks and returns the report rows.
 *
 *     export default async ({ response, compare }: Benchmark) => [
 *       await compare('Sorting the list', 0.1, () => sortObjects(objects)),
 *     ];
 */
export type BenchmarkFile = (
  benchmark: Benchmark,
) => readonly Measurement[] | Promise<readonly Measurement[]>;

export interface Benchmark {
  /** The JSON response body for 10,000 vehicles. */
  readonly response: string;
  /**
   * Times a task against `JSON.parse` of the response. A task that mutates or memoises its input
   * gets a fresh one from `prepare`, which is not timed.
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
  // Collect the previous task's garbage now, so that it is not charged to this one.
  globalThis.gc?.();
  const begin = performance.now();
  const result = task();
  // Awaiting a synchronous result would add a microtask to the measurement.
  if (result instanceof Promise) await result;
  return performance.now() - begin;
}

/** The ratio of the task's median time to the baseline's. */
export async function getRatio<Input = undefined>(
  baseline: () => unknown,
  task: (input: Input) => unknown,
  prepare?: () => Input | Promise<Input>,
): Promise<number> {
  const baselineTimes: number[] = [];
  const times: number[] = [];
  // Interleaved, so that a slowdown of the machine affects both equally.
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
