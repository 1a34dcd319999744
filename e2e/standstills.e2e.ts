/*
 * Checks the list of standstills at an address, reached once through the address module and once
 * through the map's sheet. Addresses and a group are renamed in the service, so the searches have
 * known names to look for. The locators are evaluated anew at each use and match only what is
 * visible, so one `rows` serves whichever list is on screen. Traffic is stopped so that the
 * vehicles do not move during a test.
 */
import type { Page } from '@playwright/test';
import { expect, getVisible, openModule, pickBySearch, signIn, test } from './support/fixtures.ts';

const openTab = (page: Page) => page.getByRole('tab', { name: 'Standstills' }).click();

async function openAddress(page: Page, name: string) {
  await openModule(page, 'addresses');
  await pickBySearch(page, 'addresses-list-item', name);
  await openTab(page);
}

test('recovers from a failure, opens a standstill and filters by group', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('addresses', 'a1', { name1: 'Quarry' });
  // Makes loading the list fail, which brings up the button to try again.
  await service.addFault({ path: '/api/standstills', kind: 'status', status: 400 });
  await signIn(page);
  await openAddress(page, 'Quarry');
  await getVisible(page, 'button-try-again').click();

  const rows = getVisible(page, 'standstills-list-item');
  await rows.first().click();
  await expect(getVisible(page, 'standstill-card')).toContainText('Quarry');
  await expect(getVisible(page, 'standstill-marker')).toBeVisible();
  // Remembers the title, to show that the street view replaces the card but still belongs to the
  // same standstill.
  const title = await getVisible(page, 'image-header').innerText();
  await getVisible(page, 'open-streetview-standstill-position').click();
  await expect(getVisible(page, 'standstill-card')).toHaveCount(0);
  await expect(getVisible(page, 'image-header')).toHaveText(title);
  // The first step back leads from the street view to the card, the second from the card to the
  // list.
  await getVisible(page, 'image-header-back-icon').click();
  await expect(getVisible(page, 'standstill-card')).toBeVisible();
  await getVisible(page, 'image-header-back-icon').click();

  await service.changeRecord('objectGroups', 'g4', { name: 'Idle' });
  await getVisible(page, 'searchBar-filterButton').click();
  await page.getByRole('link', { name: 'Vehicle groups' }).click();
  await getVisible(page, 'checkbox-object-groups-list-item').filter({ hasText: 'Idle' }).click();
  // One group is chosen; the total after the slash is left open.
  await expect(getVisible(page, 'header-counter')).toContainText('1/');
  await getVisible(page, 'button-show').click();
  // The vehicles of the chosen group have no standstill at this address, so the filter must empty
  // a list that had rows before.
  await expect(page.getByText('No standstills')).toBeVisible();
});

test('filters in the map’s sheet, and restores its list after another tab’s', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('addresses', 'a1', { name1: 'Quarry' });
  await service.changeRecord('addresses', 'a2', { name1: 'Sawmill' });
  await signIn(page);
  await getVisible(page, 'search-button').click();
  await pickBySearch(page, 'addresses-list-item', 'Quarry');
  await getVisible(page, 'address-overlay').getByTestId('image-header').click();
  await openTab(page);

  const rows = getVisible(page, 'standstills-list-item');
  // The last line of a row names the vehicle. Taking it from the first row ensures that the filter
  // will have at least one match.
  const vehicle = (await rows.first().innerText()).split('\n').at(-1) ?? '';
  await getVisible(page, 'searchBar-filterButton').click();
  // The map has no group picker.
  await expect(getVisible(page, 'smart-filter-show-screen-button')).toHaveText([/^Vehicles/]);
  await getVisible(page, 'smart-filter-show-screen-button').click();
  await pickBySearch(page, 'checkbox-objects-list-item', vehicle);
  await getVisible(page, 'button-show').click();
  // Has to come first: the count of zero below would also hold for a list that is still empty.
  await expect(rows.first()).toBeVisible();
  await expect(rows.filter({ hasNotText: vehicle })).toHaveCount(0);

  // Opens the same kind of list for another address in another tab, which must not replace the one
  // in the map's sheet.
  await openAddress(page, 'Sawmill');
  // Either outcome will do, as long as the second list has finished loading.
  await expect(rows.first().or(page.getByText('No standstills'))).toBeVisible();
  await getVisible(page, 'image-header-back-icon').click();
  await getVisible(page, 'header-back-icon').click();
  await openModule(page, 'map');
  await rows.filter({ hasText: vehicle }).first().click();
  // The card names the first address, so the sheet has kept its own list and not taken over that
  // of Sawmill.
  await expect(getVisible(page, 'standstill-card')).toContainText('Quarry');
});
