import { expect, openModule, signIn, test } from './support/fixtures.ts';
import { measureLongestTask, report } from './support/measure.ts';

test('panning a trace', async ({ openApp, service }) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('objects', '1002', { name: 'Quartz', number: '0' });
  await signIn(page);
  await openModule(page, 'objects');
  await page.getByTestId('objects-list-item').filter({ hasText: 'Quartz' }).click();
  await page.getByTestId('styled-icon-tab-traces').click();
  await page.getByTestId('trace-details-filter-header').click();
  await page.getByTestId('label-button').filter({ hasText: 'Yesterday' }).click();
  await page.getByTestId('button-show').click();
  await page.getByTestId('button-continue').click();
  await expect(page.getByTestId('detail-map-track')).toBeVisible();
  // Let the dialog fade out and the tiles load.
  await page.waitForTimeout(2000);

  const time = await measureLongestTask(page, async () => {
    for (const x of [320, 60, 320, 60]) {
      await page.mouse.move(190, 500);
      await page.mouse.down();
      await page.mouse.move(x, 420, { steps: 15 });
      await page.mouse.up();
      await page.waitForTimeout(300);
    }
  });
  report('Trace of 15,000 points: longest task while panning', time, 50);
});
