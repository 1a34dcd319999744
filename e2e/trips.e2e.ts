import type { Page } from '@playwright/test';
import { expect, getVisible, openModule, signIn, test } from './support/fixtures.ts';

async function openTab(page: Page, name: string, tab: 'traces' | 'trips') {
  await signIn(page);
  await openModule(page, 'objects');
  await getVisible(page, 'objects-list-item').filter({ hasText: name }).click();
  await getVisible(page, `styled-icon-tab-${tab}`).click();
}

test('lists, filters and opens trips, and recovers from a failure', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('objects', '1001', { name: 'Quartz', number: '0' });
  await service.addFault({ path: '/api/trips', kind: 'status', status: 400 });
  await openTab(page, 'Quartz', 'trips');
  await getVisible(page, 'button-try-again').click();

  const rows = getVisible(page, 'trips-list-item');
  await rows.first().click();
  await expect(getVisible(page, 'trip-card')).toContainText('Purpose');
  await expect(getVisible(page, 'detail-map-track')).toBeVisible();
  await expect(getVisible(page, 'trip-marker')).toHaveCount(2);
  // A callout closes when its text changes, which it does if the addresses arrive late.
  await expect(async () => {
    await getVisible(page, 'trip-marker').first().press('Enter');
    await expect(page.locator('.leaflet-popup')).toContainText('Start', { timeout: 2000 });
  }).toPass();

  await page.goBack();
  await getVisible(page, 'searchBar-filterButton').click();
  await getVisible(page, 'label-button').filter({ hasText: 'Private' }).click();
  await getVisible(page, 'button-show').click();
  await expect(rows.first()).toHaveAccessibleName(/Private$/);
  await getVisible(page, 'searchBar-input').fill('nowhere');
  await expect(page.getByText('No trips in this period')).toBeVisible();
});

test('asks before drawing a large trace, and keeps the map while a trace reloads', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('objects', '1002', { name: 'Quartz', number: '0' });
  await openTab(page, 'Quartz', 'traces');
  const choosePeriod = async (title: string) => {
    await getVisible(page, 'trace-details-filter-header').click();
    await getVisible(page, 'label-button').filter({ hasText: title }).click();
    await getVisible(page, 'button-show').click();
  };

  await choosePeriod('Yesterday');
  await getVisible(page, 'button-cancel').click();
  await expect(getVisible(page, 'no-data-indicator')).toHaveText('Position not available');
  await choosePeriod('Today');
  await choosePeriod('Yesterday');
  await getVisible(page, 'button-cancel').click();
  await choosePeriod('Last 7 days');
  await getVisible(page, 'button-continue').click();
  await expect(getVisible(page, 'detail-map-track')).toBeVisible();

  const map = await getVisible(page, 'detail-map-container').elementHandle();
  const reload = page.waitForResponse(/api\/tracks/, { timeout: 60_000 });
  await service.changeRecord('objects', '1002', { position: { latitude: 54, longitude: 10 } });
  await reload;
  await expect(getVisible(page, 'detail-map-track')).toBeVisible();
  expect(await map?.evaluate(({ isConnected }) => isConnected)).toBe(true);
});
