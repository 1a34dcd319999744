/**
 * Runs end-to-end tests: `npm run e2e -- objects` those of e2e/objects.e2e.ts. All that
 * stands behind "--" goes to Playwright; with `--no-build` the last build serves again.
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
