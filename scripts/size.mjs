/**
 * Makes a production web build in dist/size, with source maps, and prints its gzipped JavaScript
 * sizes. It only measures: a missed goal fails nothing.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { installPackages } from './support/install.mjs';
import { ROOT, run } from './support/run.mjs';

const OUTPUT = 'dist/size';
const CHUNKS = '/_expo/static/js/web';
const FIRST_MAP_GOAL_KB = 550;
const SERVER = 'http://localhost:8791';

await installPackages();
const { isDone, output } = await run(
  'expo',
  ['export', '-p', 'web', '--source-maps', '--output-dir', OUTPUT],
  {
    env: {
      EXPO_NO_DOTENV: '1',
      EXPO_PUBLIC_ENVIRONMENT: 'PRODUCTION',
      EXPO_PUBLIC_SERVERS: JSON.stringify({
        prod: { auth: SERVER, betapi: SERVER, keycloak: SERVER },
      }),
    },
  },
);
if (!isDone) {
  console.error(output);
  process.exit(1);
}

const read = (url) => readFileSync(join(ROOT, OUTPUT, url), 'utf8');

function report(name, urls) {
  const bytes = urls.reduce((sum, url) => sum + gzipSync(read(url)).length, 0);
  const size = String(Math.round(bytes / 1000)).padStart(5);
  console.log(`${size} KB in ${String(urls.length).padStart(3)} files  ${name}`);
}

const signIn = [...read('index.html').matchAll(/<script src="(.+?)"/g)].map(([, url]) => url);
// The bundler writes the chunks of each `import()` into the importing file, as an array of URLs.
const map = signIn
  .flatMap((url) => read(url).match(/\["\/_expo\/.+?"\]/g) ?? [])
  .find((urls) => urls.includes('/MapMain-'));
if (!map) throw new Error('The main bundle does not list the chunks of the map');
const all = readdirSync(join(ROOT, OUTPUT, CHUNKS))
  .filter((name) => name.endsWith('.js'))
  .map((name) => `${CHUNKS}/${name}`);

report('the sign-in screen', signIn);
report(`with the first map (goal: ${FIRST_MAP_GOAL_KB} KB)`, [...signIn, ...JSON.parse(map)]);
report('the whole app', all);
