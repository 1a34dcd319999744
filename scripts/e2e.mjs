/**
 * Runs the end-to-end tests: `npm run e2e -- objects` runs e2e/objects.e2e.ts. Arguments are passed
 * to Playwright, except `--no-build`, which reuses the last bundle.
 */
import { bundleForTests } from './support/build.mjs';
import { installChromium, installPackages } from './support/install.mjs';
import { run } from './support/run.mjs';

const args = process.argv.slice(2).filter((argument) => argument !== '--no-build');

await installPackages();
await installChromium();
if (args.length === process.argv.length - 2) {
  console.log('Bundling the app ...');
  const { isDone, output } = await bundleForTests(['web']);
  if (!isDone) {
    console.error(output);
    process.exit(1);
  }
}
const { isDone } = await run(
  'playwright',
  ['test', '--config', 'e2e/playwright.config.ts', ...args],
  {
    stdio: 'inherit',
  },
);
process.exitCode = isDone ? 0 : 1;
