// Prints the speed table: runs all *.bench.ts files in a browser, bundled as for production.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { TEST_SETTINGS } from './support/build.mjs';
import { installChromium, installPackages } from './support/install.mjs';
import { ROOT, run } from './support/run.mjs';

await installPackages();
await installChromium();
mkdirSync(join(ROOT, 'dist/bench'), { recursive: true });
const entry = ['--platform', 'web', '--entry-file', 'scripts/bench/page.ts', '--dev', 'false'];
const { isDone, output } = await run(
  'expo',
  ['export:embed', ...entry, '--bundle-output', 'dist/bench/index.js'],
  { env: TEST_SETTINGS },
);
if (!isDone) console.error(output);
const result = isDone && (await run('node', ['scripts/bench/run.ts'], { stdio: 'inherit' }));
process.exitCode = result.isDone ? 0 : 1;
