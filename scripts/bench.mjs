/**
 * Runs the benchmarks on production bundles: the `*.bench.ts` files in src/ time single tasks, and
 * those in e2e/ time the whole app. `npm run bench -- filteredObjects e2e/map` runs only the files
 * whose path contains one of the arguments. `--no-build` reuses the last bundles.
 */
import { globSync, mkdirSync } from 'node:fs';
import { join, sep } from 'node:path';
import { bundleForTests, TEST_SETTINGS } from './support/build.mjs';
import { installChromium, installPackages } from './support/install.mjs';
import { ROOT, run } from './support/run.mjs';

const filters = process.argv.slice(2).filter((argument) => argument !== '--no-build');
const shouldBuild = !process.argv.includes('--no-build');

const findFiles = (folder) =>
  globSync(`${folder}/**/*.bench.ts`, { cwd: ROOT })
    .map((file) => file.replaceAll(sep, '/'))
    .filter((file) => filters.length === 0 || filters.some((part) => file.includes(part)))
    .sort();

async function exitOnFailure(running) {
  const { isDone, output } = await running;
  if (isDone) return;
  console.error(output);
  process.exit(1);
}

function bundleTasks() {
  mkdirSync(join(ROOT, 'dist/bench'), { recursive: true });
  const entry = ['--platform', 'web', '--entry-file', 'scripts/bench/page.ts', '--dev', 'false'];
  return run('expo', ['export:embed', ...entry, '--bundle-output', 'dist/bench/index.js'], {
    env: TEST_SETTINGS,
  });
}

const [taskFiles, appFiles] = [findFiles('src'), findFiles('e2e')];
if (taskFiles.length + appFiles.length === 0) {
  console.error(`No *.bench.ts file matches ${filters.join(', ')}`);
  process.exit(1);
}

await installPackages();
await installChromium();
if (taskFiles.length > 0) {
  if (shouldBuild) await exitOnFailure(bundleTasks());
  await exitOnFailure(run('node', ['scripts/bench/run.ts', ...taskFiles], { stdio: 'inherit' }));
}
if (appFiles.length > 0) {
  if (shouldBuild) await exitOnFailure(bundleForTests(['web']));
  console.log('\nThe app in the browser, each time with its goal\n');
  const args = ['test', '--config', 'e2e/bench.config.ts', ...appFiles];
  await exitOnFailure(run('playwright', args, { stdio: 'inherit' }));
}
