/*
 * Runs only `screenshots.ts`, with `MAP_TILES` set before its code is loaded.
 */
import { defineConfig } from '@playwright/test';

process.env.MAP_TILES = '1';

export default defineConfig({
  testDir: '.',
  testMatch: 'screenshots.ts',
  outputDir: '../test-results/screenshots',
  timeout: 300_000,
  expect: { timeout: 30_000 },
  reporter: 'dot',
});
