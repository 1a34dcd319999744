import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results/bench',
  // Measurements must not compete for the machine.
  workers: 1,
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: 'dot',
});
