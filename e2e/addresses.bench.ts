import { expect, openModule, signIn, test } from './support/fixtures.ts';
import { measureLongestTask, report, scrollList } from './support/measure.ts';

test('longest tasks', async ({ openApp, service }) => {
  const page = await openApp({ addresses: 10_000 });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'addresses');
  await expect(page.getByTestId('addresses-list-item').first()).toBeVisible();
  await page.getByTestId('searchBar-input').filter({ visible: true }).click();
  // Let the start-up requests and the first cache write finish.
  await page.waitForTimeout(3000);

  const actions = {
    scrolling: () => scrollList(page),
    typing: () => page.keyboard.type('kiel 1', { delay: 400 }),
  };
  for (const [name, action] of Object.entries(actions)) {
    report(`Address list: longest task while ${name}`, await measureLongestTask(page, action), 50);
  }
});
