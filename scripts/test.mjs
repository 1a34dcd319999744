/**
 * Runs all checks, in parallel where possible, and prints the output of those that fail. The last
 * line gives the test counts.
 */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { bundleForTests } from './support/build.mjs';
import { installChromium, installPackages } from './support/install.mjs';
import { ROOT, run } from './support/run.mjs';

const RESULTS = 'test-results';
const totals = { passed: 0, failed: 0 };
const failedChecks = [];

async function check(name, task) {
  const begin = performance.now();
  const { isDone, output } = await task;
  const seconds = ((performance.now() - begin) / 1000).toFixed(0);
  console.log(`${isDone ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (!isDone) {
    console.log(`\n${output}\n`);
    failedChecks.push(name);
  }
  return isDone;
}

/** A test runner's JSON report; `undefined` if it crashed. */
function readResults(file) {
  try {
    return JSON.parse(readFileSync(join(ROOT, RESULTS, file), 'utf8'));
  } catch {
    return undefined;
  }
}

async function runUnitTests() {
  const file = 'units.json';
  const { isDone, output } = await run(
    'jest',
    ['--ci', '--json', `--outputFile=${RESULTS}/${file}`],
    {
      stdio: ['ignore', 'ignore', 'pipe'],
    },
  );
  const results = readResults(file);
  if (!results) return { isDone: false, output };
  totals.passed += results.numPassedTests;
  totals.failed += results.numFailedTests + results.numRuntimeErrorTestSuites;
  const failures = results.testResults.filter(({ status }) => status === 'failed');
  const messages = failures.map(({ name, message }) => `${name}\n${message}`);
  return { isDone, output: stripVTControlCharacters(messages.join('\n') || output) };
}

async function runEndToEndTests() {
  const file = 'e2e.json';
  const args = [
    'test',
    '--config',
    'e2e/playwright.config.ts',
    '--reporter=dot,json',
    '--retries=1',
  ];
  const { isDone, output } = await run('playwright', args, {
    env: { PLAYWRIGHT_JSON_OUTPUT_FILE: join(ROOT, RESULTS, file) },
  });
  const results = readResults(file);
  if (!results) return { isDone: false, output };
  const { expected, flaky, unexpected } = results.stats;
  // A test that passes only on its retry may have met a real race, so its failure is printed.
  if (isDone && flaky > 0) console.log(`FLAKY  ${flaky} passed only on a retry:\n${output}`);
  totals.passed += expected + flaky;
  totals.failed += unexpected;
  return { isDone, output };
}

rmSync(join(ROOT, RESULTS), { recursive: true, force: true });
mkdirSync(join(ROOT, RESULTS));
await installPackages();
await installChromium();
const [isBundled] = await Promise.all([
  check('bundles for the browser, Android and iOS', bundleForTests(['web', 'android', 'ios'])),
  check('types', run('tsc', [])),
  check('lint and format', run('npm', ['run', '--silent', 'lint'])),
  // Raw transfer reserves gigabytes of address space, which a small machine may refuse.
  check('unused code', run('knip', [], { env: { KNIP_DISABLE_RAW_TRANSFER: '1' } })),
  check('native projects', run('node', ['scripts/prebuild.mjs'])),
  check('unit tests', runUnitTests()),
]);
// These are sensitive to timing, so they run alone.
if (isBundled) await check('end-to-end tests', runEndToEndTests());
else console.log('The end-to-end tests need the bundle for the browser, so they did not run.');

if (failedChecks.length > 0) console.log(`\nFailed: ${failedChecks.join('; ')}`);
console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = failedChecks.length > 0 ? 1 : 0;
