/** The script of the page in which the benchmarks run, bundled as the app is. */
import { type BenchmarkFile, createBenchmark, type Measurement } from '@/core/benchmark';

declare const require: {
  context(folder: string, deep: boolean, pattern: RegExp): Files;
};
interface Files {
  (name: string): { default?: BenchmarkFile };
  keys(): string[];
}

declare global {
  var runBenchmarks: (response: string) => Promise<Measurement[]>;
}

globalThis.runBenchmarks = async (response) => {
  const files = require.context('../../src', true, /\.bench\.ts$/);
  const measurements: Measurement[] = [];
  for (const name of files.keys()) {
    const measure = files(name).default;
    if (measure) measurements.push(...(await measure(createBenchmark(response))));
    else console.error(`${name} has no default export`);
  }
  return measurements;
};
