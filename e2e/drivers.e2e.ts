import type { Page } from '@playwright/test';
import { expect, getVisible, openModule, signIn, test } from './support/fixtures.ts';

const getRows = (page: Page) => page.getByTestId('drivers-list-item');

test('filters and searches the drivers, and opens their driving times', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('drivers', '405', { name: 'Quirin Quast' });
  await signIn(page);
  await openModule(page, 'drivers');
  await expect(getRows(page).first()).toBeVisible();

  await getVisible(page, 'searchBar-filterButton').click();
  await page.getByTestId('label-button').filter({ hasText: 'Infringement' }).click();
  await expect(page.getByTestId('button-show')).toContainText(/\(\d+\/\d+\)/);
  await page.getByTestId('button-show').click();
  await getVisible(page, 'searchBar-input').fill('quast');
  await expect(getRows(page)).toHaveText([/Quirin Quast/]);

  await getRows(page).click();
  await expect(page.getByTestId('driver-details-card')).toContainText('Quirin Quast');
  await expect(page.getByTestId('driver-trimo-score-card')).toBeVisible();
  await page.getByRole('tab', { name: 'Driving times' }).click();
  await expect(page.getByTestId('driver-rdt-infringements-week-card')).toContainText('exceeded');
});

test('keeps the elapsed time running without new data, with few permissions', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  const start = new Date('2026-06-10T08:15:00+02:00');
  await service.changeRecord('drivers', '405', {
    name: 'Aaron Aal',
    workState: { workState: 'DRIVING', workStateEventTime: start.toISOString() },
  });
  await signIn(page, 'mona@messages');
  await page.clock.install({ time: new Date('2026-06-10T09:20:00+02:00') });
  await openModule(page, 'drivers');
  await getRows(page).first().click();
  const card = page.getByTestId('driver-working-times-card');
  await expect(card).toContainText('Driving since 08:15 (1 h');
  await expect(page.getByRole('tab', { name: 'Driving times' })).toHaveCount(0);

  await page.clock.fastForward('01:00:00');
  await expect(card).toContainText('Driving since 08:15 (2 h');
});
