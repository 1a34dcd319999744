import { expect, openModule, signIn, test } from './support/fixtures.ts';
import { measureLongestTask, report } from './support/measure.ts';

test('longest tasks', async ({ openApp, service }) => {
  const page = await openApp({ drivers: 10_000, fleet: 10_000 });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'drivers');
  await expect(page.getByTestId('drivers-list-item').first()).toBeVisible({ timeout: 60_000 });
  await page.getByTestId('searchBar-input').filter({ visible: true }).click();
  // Let the start-up requests and the first cache write finish.
  await page.waitForTimeout(8000);

  const tap = async (x: number, y: number) => {
    await page.mouse.click(x, y);
    await page.waitForTimeout(1000);
  };
  const actions = {
    typing: () => page.keyboard.type('an 1', { delay: 400 }),
    'opening details': () => tap(200, 180),
    'changing tabs': () => tap(78, 94),
  };
  for (const [name, action] of Object.entries(actions)) {
    report(`Drivers: longest task while ${name}`, await measureLongestTask(page, action), 50);
  }
  await expect(page.getByTestId('driver-working-times-card')).toBeVisible();
});
