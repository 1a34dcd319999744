/** Runs the bundled benchmarks of src/ in Chromium and prints their table. */
import { readFileSync } from 'node:fs';
import { type Browser, chromium, type Page } from '@playwright/test';
import { createStore } from '../../service/createStore.ts';
import { findChromium } from '../support/install.mjs';

const FLEET = 10_000;
/** A page has only one first run, so take the median of several pages. */
const PAGES = 3;

const response = JSON.stringify([
  ...createStore({ fleet: FLEET, seed: 1 }).records('objects').all(),
]);
const FILES: Readonly<Record<string, string>> = {
  '/': '<!doctype html><div id="root"></div><script src="/index.js"></script>',
  '/index.js': readFileSync('dist/bench/index.js', 'utf8'),
  '/response.json': response,
};
// Cross-origin isolation improves the resolution of performance.now() from 100 to 5 microseconds.
const ISOLATION = {
  'cross-origin-embedder-policy': 'require-corp',
  'cross-origin-opener-policy': 'same-origin',
};

const launch = (flags = '') =>
  chromium.launch({ args: [`--js-flags=--expose-gc ${flags}`], executablePath: findChromium() });

async function inFreshPage<Result>(browser: Browser, use: (page: Page) => Promise<Result>) {
  const page = await browser.newPage();
  page.on('console', (message) => console.error(message.text()));
  await page.route('**', (route) => {
    const { pathname } = new URL(route.request().url());
    const contentType = `text/${pathname === '/' ? 'html' : 'javascript'}; charset=utf-8`;
    return route.fulfill({ body: FILES[pathname] ?? '', contentType, headers: ISOLATION });
  });
  await page.goto('http://localhost/');
  const result = await use(page);
  await page.close();
  return result;
}

const measure = (browser: Browser, line: { path: string; index: number }) =>
  inFreshPage(browser, (page) =>
    page.evaluate(({ path, index }) => benchmarks.measure(path, index), line),
  );

const median = (values: number[]): number =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const formatCell = (ratio: number, goal: number | undefined): string =>
  `${ratio.toFixed(3).padStart(7)} ${goal ? `${ratio > goal ? '✗' : '✓'} ${goal}` : ''}`.padEnd(16);

const [browser, jitlessBrowser] = await Promise.all([launch(), launch('--jitless')]);
try {
  const lines = await inFreshPage(browser, (page) =>
    page.evaluate((paths) => benchmarks.list(paths), process.argv.slice(2)),
  );
  const megabytes = (response.length / 1e6).toFixed(1);
  console.log(`Ratios to JSON.parse of ${FLEET} vehicles (${megabytes} MB), each with its goal\n`);
  console.log('   warm           first run       without JIT   baseline');
  for (const line of lines) {
    const runs = [];
    for (let page = 0; page < PAGES; page += 1) runs.push(await measure(browser, line));
    const jitless = await measure(jitlessBrowser, line);
    console.log(
      formatCell(median(runs.map(({ warm }) => warm)), line.goals.warm) +
        formatCell(median(runs.map(({ first }) => first)), line.goals.first) +
        formatCell(jitless.warm, line.goals.jitless) +
        `${median(runs.map(({ unit }) => unit))
          .toFixed(0)
          .padStart(5)} ms  ${line.name}`,
    );
  }
} finally {
  await Promise.all([browser.close(), jitlessBrowser.close()]);
}
