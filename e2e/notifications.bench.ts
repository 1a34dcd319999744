/*
 * Measures the longest main-thread task while searching and then scrolling a list of 2000
 * notifications, and reports both with 50 as the limit. Traffic is stopped first, so that live
 * changes do not add to the figures.
 */
import { expect, openModule, signIn, test } from './support/fixtures.ts';
import { measureLongestTask, report } from './support/measure.ts';

test('longest tasks', async ({ openApp, service }) => {
  const page = await openApp({ events: 2000, fleet: 10_000 });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'notifications');
  await expect(page.getByTestId('notifications-list-item').first()).toBeVisible();
  await page.getByTestId('searchBar-input').filter({ visible: true }).click();
  // Let the start-up requests and the first cache write finish.
  await page.waitForTimeout(3000);

  // The pause of 400 ms separates the keystrokes, so the work of one does not run into the next.
  const typing = await measureLongestTask(page, () => page.keyboard.type('area', { delay: 400 }));
  report('Notification list: longest task while typing', typing, 50);
  // Clearing brings the full list back for scrolling, and the wait keeps that work out of the
  // second measurement.
  await page.getByTestId('searchBar-input').filter({ visible: true }).clear();
  await page.waitForTimeout(1000);
  await page.mouse.move(200, 400);
  const scrolling = await measureLongestTask(page, async () => {
    for (let step = 0; step < 30; step += 1) await page.mouse.wheel(0, 200);
  });
  report('Notification list: longest task while scrolling', scrolling, 50);
});
