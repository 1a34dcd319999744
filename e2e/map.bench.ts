import { expect, signIn, submitSignIn, test } from './support/fixtures.ts';
import { measureLongestTask, measureResponseToPaint, median, report } from './support/measure.ts';

const FLEET = 10_000;
const CLUSTER = '[data-testid="object-marker-cluster"]';

test('first clusters', async ({ openApp }) => {
  const times: number[] = [];
  for (let round = 0; round < 5; round += 1) {
    const page = await openApp({ fleet: FLEET });
    const time = measureResponseToPaint(page, '/api/objects', CLUSTER);
    // Leave the consent prompt open: Playwright's click would run on the thread being measured.
    await submitSignIn(page, 'anna@demo', 'demo');
    times.push(await time);
    await page.close();
  }
  report('Map: response to first clusters', median(times), 300);
});

for (const name of ['Map', 'Map without clustering']) {
  test(`${name}: longest tasks`, async ({ openApp, service }) => {
    const page = await openApp({ fleet: FLEET });
    await service.setTraffic({ moving: false });
    await signIn(page);
    await expect(page.locator(CLUSTER).first()).toBeVisible();
    if (name !== 'Map') {
      await page.getByTestId('filter-button').click();
      await page.getByTestId('styled-text-tab-options').click();
      await page.getByRole('switch', { name: 'Group vehicles' }).click();
      await page.getByRole('button', { name: 'Turn off' }).click();
      await page.getByTestId('button-show').click();
    }
    // Let the start-up requests and the first cache writes finish.
    await page.waitForTimeout(12_000);

    const measure = async (activity: string, goal: number, action: () => Promise<unknown>) =>
      report(
        `${name}: longest task while ${activity}`,
        await measureLongestTask(page, action),
        goal,
      );

    await measure('zooming', 50, async () => {
      await page.mouse.move(200, 450);
      for (const delta of [-100, -100, -100, 200]) {
        await page.mouse.wheel(0, delta);
        await page.waitForTimeout(700);
      }
    });
    await measure('panning', 16, async () => {
      for (const x of [50, 350, 350, 50]) {
        await page.mouse.move(200, 450);
        await page.mouse.down();
        await page.mouse.move(x, 450, { steps: 20 });
        await page.mouse.up();
        await page.waitForTimeout(1000);
      }
    });
    await measure('receiving live changes', 50, async () => {
      await service.setTraffic({ moving: true });
      await page.waitForTimeout(6000);
      await service.setTraffic({ moving: false });
    });
    if (name !== 'Map') return;
    await page.getByTestId('search-button').click();
    await page.getByTestId('searchBar-input').click();
    await measure('typing', 50, () => page.keyboard.type('kiel 1', { delay: 400 }));
  });
}
