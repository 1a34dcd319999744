/** One line of the speed table; times are told as parts of what the plain reading takes. */
export interface Measurement {
  name: string;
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
  readonly answer: string;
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
  const begin = performance.now();
  const result = task();
  // Waiting for what is no promise would add a turn of the event loop.
  if (result instanceof Promise) await result;
  return performance.now() - begin;
}

export function createBenchmark(answer: string): Benchmark {
  return {
    answer,
    async compare(name, goal, task, prepare) {
      const plain: number[] = [];
      const measured: number[] = [];
      // Taken in turns, so that a machine that slows down slows both.
      for (let round = 0; round < ROUNDS; round += 1) {
        plain.push(await time(() => JSON.parse(answer)));
        const input = (await prepare?.()) as Parameters<typeof task>[0];
        measured.push(await time(() => task(input)));
      }
      return { name, goal, ratio: median(measured) / median(plain) };
    },
  };
}
