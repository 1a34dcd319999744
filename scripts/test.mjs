/**
 * All checks of the project. What does not wait for something else runs side by side, and only
 * what fails shows its output. The last line counts the tests.
 */
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { bundleForTests } from './support/build.mjs';
import { installChromium, installPackages } from './support/install.mjs';
import { ROOT, run } from './support/run.mjs';

const RESULTS = 'test-results';
const totals = { passed: 0, failed: 0 };
let isAllDone = true;

async function check(name, task) {
  const begin = performance.now();
  const { isDone, output } = await task;
  const seconds = ((performance.now() - begin) / 1000).toFixed(0);
  console.log(`${isDone ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (!isDone) console.log(output);
  isAllDone &&= isDone;
  return isDone;
}

/** A runner that broke off has written nothing; its part has failed anyway. */
function count(file, read) {
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(join(ROOT, RESULTS, file), 'utf8')));
    totals.passed += passed;
    totals.failed += failed;
  } catch {
    isAllDone = false;
  }
}

async function runUnitTests() {
  const file = 'units.json';
  const args = ['--ci', '--silent', '--json', `--outputFile=${RESULTS}/${file}`];
  const { isDone, output } = await run('jest', args, { stdio: ['ignore', 'ignore', 'pipe'] });
  count(file, (results) => ({
    passed: results.numPassedTests,
    failed: results.numFailedTests + results.numRuntimeErrorTestSuites,
  }));
  return { isDone, output };
}

async function runJourneys() {
  const args = ['test', '--config', 'e2e/playwright.config.ts'];
  const result = await run('playwright', args);
  count('journeys.json', ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
  }));
  return result;
}

async function bundleAndTravel() {
  // The journeys wait for the browser's bundle, so it goes first.
  const isBundled = await check('bundle for the browser', bundleForTests(['web'], 'dist/journeys'));
  await Promise.all([
    isBundled && check('journeys', runJourneys()),
    check('bundles for Android and iOS', bundleForTests(['android', 'ios'], 'dist/phones')),
  ]);
}

rmSync(join(ROOT, RESULTS), { recursive: true, force: true });
await installPackages();
await installChromium();
await Promise.all([
  bundleAndTravel(),
  check('types', run('tsc', [])),
  check('lint and format', run('biome', ['ci', '--colors=off'])),
  check('unit tests', runUnitTests()),
]);

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = isAllDone ? 0 : 1;
