/*
 * Measures the longest main-thread task while searching and then scrolling a list of 2000 orders,
 * with traffic stopped and 50 as the reported limit.
 */
import { expect, openModule, signIn, test } from './support/fixtures.ts';
import { measureLongestTask, report } from './support/measure.ts';

test('longest tasks', async ({ openApp, service }) => {
  const page = await openApp({ fleet: 10_000, orders: 2000 });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'orders');
  await expect(page.getByTestId('order-list-item').first()).toBeVisible();
  // Searches within the orders screen, and the click gives the field the focus that the typing
  // needs.
  await page.getByTestId('orders-main-screen').getByTestId('searchBar-input').click();
  // Let the start-up requests and the first cache write finish.
  await page.waitForTimeout(3000);

  const typing = await measureLongestTask(page, () => page.keyboard.type('a-1', { delay: 400 }));
  report('Order list: longest task while typing', typing, 50);
  // Wheel events go to whatever lies under the pointer, so it has to be over the list.
  await page.mouse.move(200, 400);
  const scrolling = await measureLongestTask(page, async () => {
    for (let step = 0; step < 30; step += 1) await page.mouse.wheel(0, 200);
  });
  report('Order list: longest task while scrolling', scrolling, 50);
});
