/*
 * Checks what the app keeps on the device for its user: preferences have to return after a reload
 * but not for another user, and the debug log must be masked and end with the session. Both tests
 * sign out and continue as a second user, whose screens show whether anything was carried over. As
 * saving is delayed, the storage is polled before the reload.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, getVisible, signIn, test } from './support/fixtures.ts';
import { readStorage } from './support/storage.ts';

/** Hidden screens in the stack contain the same test ids. */
const getTabs = (page: Page) => page.getByTestId('tab-bar').getByRole('tab');
const getVehicle = (page: Page) =>
  page.getByTestId('objects-list-item').filter({ hasText: 'Quartz' });

test('units and tab order are saved per user', async ({ openApp, service }) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('objects', '1001', {
    name: 'Quartz',
    ignitionOn: true,
    speed: 100,
    standStill: false,
  });
  // With so few modules, Settings gets its own tab.
  const permissions = { controlFlags: ['vehicles', 'viewObject', 'currentPosition'] };
  // Both users get the same rights, so a difference between their screens can only come from their
  // settings.
  await service.changeUser('anna@demo', permissions);
  await service.changeUser('boris@demo', permissions);

  await signIn(page);
  // The service reports 100 km/h; 100 / 1.609 is 62.1, shown as 62 mph until metric units are
  // chosen.
  await expect(getVehicle(page)).toContainText('62 mph');
  await page.getByTestId('tab-bar-button-settings').click();
  await page.getByText('General', { exact: true }).click();
  await page.getByRole('radio', { name: 'Metric' }).click();
  // Moves the entry at index 1 up by one place, which makes Settings the first tab.
  await page.getByTestId('sortable-group-card-button-up-1').click();
  await getVisible(page, 'header-back-icon').click();
  await expect(getTabs(page).first()).toHaveAccessibleName('Settings');
  await page.getByTestId('tab-bar-button-objects').click();
  await expect(getVehicle(page)).toContainText('100 km/h');

  // Saving is throttled.
  await expect
    .poll(() => readStorage(page))
    .toMatch(/selectedSorting\\":\[[^\]]*settings[^\]]*objects/);
  await page.reload();
  await expect(getTabs(page).first()).toHaveAccessibleName('Settings');
  await page.getByTestId('tab-bar-button-objects').click();
  await expect(getVehicle(page)).toContainText('100 km/h');

  await page.getByTestId('tab-bar-button-more').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  await signIn(page, 'boris@demo');
  // The second user gets the default order and miles again, although the first one used the same
  // device.
  await expect(getTabs(page).first()).toHaveAccessibleName('Vehicles');
  await expect(getVehicle(page)).toContainText('62 mph');
});

test('the debug log contains no secrets and is not passed on to the next user', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  const getDebug = () => page.getByRole('button', { name: 'Debug', exact: true });
  const openAbout = async () => {
    await page.getByTestId('tab-bar-button-more').click();
    await page.getByTestId('more-navigation-list-item-about').click();
    await expect(page.getByText('Version: ')).toBeVisible();
  };
  await signIn(page);
  await openAbout();
  // The Debug button is reached by pressing the version four times.
  for (let press = 1; press <= 4; press += 1) await page.getByText('Version: ').click();
  await getDebug().click();
  await page.getByRole('button', { name: 'Enable' }).click();
  // This button appears once logging is on. What follows has to be logged, so it must not start
  // earlier.
  await page.getByRole('button', { name: 'Disable' }).waitFor();

  // On reconnecting, the app refreshes its tokens and refetches everything.
  await service.expireTokens();
  await service.clearRequests();
  await page.context().setOffline(true);
  // The app must have noticed that it is offline; otherwise there would be no reconnecting and no
  // refetch.
  await expect(page.getByRole('alert')).toBeVisible();
  await page.context().setOffline(false);
  await expect
    .poll(async () => (await service.getRequests()).some(({ path }) => path.endsWith('/token')))
    .toBe(true);
  await getVisible(page, 'header-back-icon').click();
  await getDebug().click();
  await getVisible(page, 'searchBar-input').fill('accessToken');
  // The log names the field but replaces its value, so the refresh can be traced without revealing
  // the token.
  await expect(page.getByText('"accessToken":"***"').first()).toBeVisible();

  // Empties the search so that it cannot narrow what is shared.
  await getVisible(page, 'searchBar-input').fill('');
  // Waits for the download from before the click, as the event could otherwise be missed.
  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Share' }).click();
  const log = await readFile(await (await saved).path(), 'utf8');
  // Shows that the token's field did reach the file. Without this, the next check would also pass
  // on a log that never recorded a refresh.
  expect(log).toContain('"accessToken":"***"');
  expect(log).not.toContain('eyJ');

  await getVisible(page, 'header-back-icon').click();
  await getVisible(page, 'header-back-icon').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  await signIn(page, 'boris@demo');
  await openAbout();
  // `openAbout` has waited for the version, so the page is there and the button is really absent.
  await expect(getDebug()).toHaveCount(0);
});
