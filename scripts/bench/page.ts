/** The entry point of the page that runs the benchmarks. It is bundled like the app. */
import type { Benchmark, Task } from '@/core/benchmark';

declare const require: {
  context(
    folder: string,
    deep: boolean,
    pattern: RegExp,
  ): (name: string) => { default: Benchmark[] };
};

const ROUNDS = 12;

const files = require.context('../../src', true, /\.bench\.ts$/);
const load = (path: string) => files(path.replace(/^src/, '.')).default;

const median = (times: number[]): number =>
  times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

async function time(task: Task): Promise<number> {
  // Otherwise this task pays for collecting the previous one's garbage.
  globalThis.gc?.();
  const start = performance.now();
  const result = task();
  if (result instanceof Promise) await result;
  return performance.now() - start;
}

const bench = {
  list: (paths: readonly string[]) =>
    paths.flatMap((path) =>
      load(path).map(({ name, goals }, index) => ({ path, index, name, goals })),
    ),

  /** Returns the first round and the median of the others, as ratios to the median baseline. */
  async measure(path: string, index: number) {
    const benchmark = load(path)[index] as Benchmark;
    const response = await (await fetch('/response.json')).text();
    const { baseline = () => JSON.parse(response) } = benchmark;
    const baselines: number[] = [];
    const times: number[] = [];
    // Interleaved, so that a busy machine slows both alike.
    for (let round = 0; round < ROUNDS; round += 1) {
      baselines.push(await time(baseline));
      times.push(await time(await benchmark.prepare(response, round)));
    }
    const [first = 0, ...others] = times;
    const unit = median(baselines);
    return { first: first / unit, warm: median(others) / unit, unit };
  },
};

declare global {
  var benchmarks: typeof bench;
}
globalThis.benchmarks = bench;
