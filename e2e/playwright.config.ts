import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.e2e.ts',
  outputDir: '../test-results/e2e',
  // Each worker runs a browser and a demo service besides the test itself.
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Only a safeguard against hangs: the longest tests take a minute on a busy machine.
  timeout: 150_000,
  expect: { timeout: 20_000 },
  reporter: 'line',
  use: { screenshot: 'only-on-failure', trace: 'retain-on-failure' },
});
