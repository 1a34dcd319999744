/*
 * Measures the longest main-thread task in a vehicle's details, first for a chain of taps and then
 * under live changes, with 10,000 vehicles and drivers loaded. The taps depend on each other, as
 * each needs the screen opened by the one before.
 */
import type { Locator } from '@playwright/test';
import { openModule, signIn, test } from './support/fixtures.ts';
import { measureLongestTask, report } from './support/measure.ts';

test('longest tasks', async ({ openApp, service }) => {
  const page = await openApp({ drivers: 10_000, fleet: 10_000 });
  await service.setTraffic({ moving: false });
  const { name, number } = await service.getRecord('objects', '1016');
  await signIn(page);
  await openModule(page, 'objects');
  await page.getByTestId('searchBar-input').fill(`${number} ${name}`);
  // Let the start-up requests and the first cache write finish.
  await page.waitForTimeout(5000);

  // Scrolling and locating happen before the measurement, so only the tap and its effects count. A
  // box at x 20 with width 100 is clicked at x 70.
  async function measureTap(title: string, target: Locator) {
    await target.scrollIntoViewIfNeeded();
    const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
    const time = await measureLongestTask(page, async () => {
      await page.mouse.click(x + width / 2, y + height / 2);
      // The wait keeps the measurement open for work that follows the tap, such as rendering and
      // loading.
      await page.waitForTimeout(1500);
    });
    report(`Vehicle details: longest task while ${title}`, time, 50);
  }

  await measureTap('opening', page.getByTestId('objects-list-item').first());
  await measureTap('opening the tyres', page.getByTestId('styled-icon-tab-tpms'));
  await measureTap('selecting a tyre', page.getByTestId('tire-L1').first());
  await measureTap('returning to the cards', page.getByTestId('styled-icon-tab-details'));

  // Traffic starts only now, so that the figures for the taps contain no live updates.
  await service.setTraffic({ moving: true });
  const time = await measureLongestTask(page, () => page.waitForTimeout(6000));
  report('Vehicle details: longest task while receiving live changes', time, 50);
});
