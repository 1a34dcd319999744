import { expect, openModule, signIn, test } from './support/fixtures.ts';
import {
  measureLongestTask,
  measureResponseToPaint,
  median,
  report,
  scrollList,
} from './support/measure.ts';

const FLEET = 10_000;
const ROW = '[data-testid="objects-list-item"]';

test('first rows', async ({ appUrl, openApp, service }) => {
  const times: number[] = [];
  for (let round = 0; round < 5; round += 1) {
    const page = await openApp({ fleet: FLEET });
    // The app opens on the map. Hold the fleet back, so that it is not cached, and restart in the list.
    await service.addFault({ kind: 'stall', path: '/api/objects' });
    await signIn(page);
    await page.getByTestId('tab-bar-button-objects').waitFor();
    // Let the consent be saved.
    await page.waitForTimeout(1000);
    await page.goto(`${appUrl}/objects`);
    const time = measureResponseToPaint(page, '/api/objects', ROW);
    await service.clearFaults();
    times.push(await time);
    await page.close();
  }
  report('Vehicle list: response to first rows', median(times), 120);
});

test('longest tasks', async ({ openApp, service }) => {
  const page = await openApp({ fleet: FLEET });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'objects');
  await expect(page.locator(ROW).first()).toBeVisible();
  await page.getByTestId('searchBar-input').click();
  // Let the start-up requests and the first cache write finish.
  await page.waitForTimeout(3000);

  const actions = {
    scrolling: () => scrollList(page),
    typing: () => page.keyboard.type('kiel 1', { delay: 400 }),
    async 'receiving live changes'() {
      await service.setTraffic({ moving: true });
      await page.waitForTimeout(6000);
    },
  };
  for (const [name, action] of Object.entries(actions)) {
    report(`Vehicle list: longest task while ${name}`, await measureLongestTask(page, action), 50);
  }
});
