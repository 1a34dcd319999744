import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { serveFolder } from '../../e2e/support/webServer.ts';
import { createStore } from '../../service/createStore.ts';
import { findChromium } from '../support/install.mjs';

const FLEET = 10_000;
const BUILD = 'dist/bench';

const response = JSON.stringify([
  ...createStore({ fleet: FLEET, seed: 1 }).records('objects').all(),
]);
writeFileSync(
  `${BUILD}/index.html`,
  '<!doctype html><link rel="icon" href="data:,"><div id="root"></div><script src="/index.js"></script>',
);

const server = await serveFolder(BUILD);
const browser = await chromium.launch({
  args: ['--js-flags=--expose-gc'],
  executablePath: findChromium(),
});
const page = await browser.newPage();
page.on('console', (message) => console.error(message.text()));
await page.goto(server.url);
const measurements = await page.evaluate((text) => globalThis.runBenchmarks(text), response);
await browser.close();
server.close();

const megabytes = (response.length / 1e6).toFixed(1);
console.log(
  `Times as parts of JSON.parse of ${FLEET} vehicles (${megabytes} MB), if not told otherwise\n`,
);
console.log('  ratio    goal');
for (const { name, ratio, goal } of measurements) {
  const isMissed = ratio > goal;
  console.log(
    `${ratio.toFixed(3).padStart(7)} ${goal.toFixed(2).padStart(7)}  ${isMissed ? '✗' : '✓'} ${name}`,
  );
}
