import type { Page } from '@playwright/test';
import { expect, openModule, signIn, test } from './support/fixtures.ts';

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function openAddress(page: Page, name: string) {
  await shown(page, 'searchBar-input').fill(name);
  await shown(page, 'addresses-list-item').filter({ hasText: name }).first().click();
}

test('searches and filters the list, and keeps both across tabs', async ({ openApp }) => {
  const page = await openApp();
  await signIn(page);
  await openModule(page, 'addresses');
  const counter = shown(page, 'header-counter');
  await shown(page, 'searchBar-input').fill('kiel');
  await expect(counter).toContainText('/');
  await shown(page, 'header-back-icon').click();
  await openModule(page, 'objects');
  await openModule(page, 'addresses');
  await expect(shown(page, 'searchBar-input')).toHaveValue('kiel');

  await shown(page, 'searchBar-filterButton').click();
  await shown(page, 'smart-filter-show-screen-button').click();
  await shown(page, 'address-groups-list-item').filter({ hasText: 'Depots' }).click();
  await shown(page, 'button-show').click();
  await expect(shown(page, 'addresses-list-item')).toHaveCount(1);

  await shown(page, 'searchBar-filterButton').click();
  await shown(page, 'button-reset').click();
  await shown(page, 'button-show').click();
  await expect(shown(page, 'searchBar-input')).toHaveValue('');
  await expect(counter).not.toContainText('/');
});

test('creates, edits and deletes an address', async ({ openApp, service }) => {
  const page = await openApp();
  await signIn(page);
  await openModule(page, 'addresses');
  await shown(page, 'floating-action-button').click();
  await page.getByTestId('create-new-address-button').click();
  await field(page, 'Number').fill('5001');
  await field(page, 'Name').fill('Fish market');
  await field(page, 'Fax').fill('123');
  await expect(page.getByTestId('button-save')).toBeDisabled();
  await page.getByTestId('address-edit-location-control').click();
  await shown(page, 'searchBar-input').fill('kiel');
  await page.getByTestId('locations-list-item').first().click();
  await page.getByTestId('address-edit-groups-control').click();
  await page.getByTestId('address-groups-list-item').filter({ hasText: 'Kunden' }).click();
  await page.getByTestId('button-apply').click();

  await page.getByTestId('button-save').click();
  await expect(page.getByTestId('address-dialog-error')).toContainText('5001');
  await page.getByTestId('button-close').click();
  await field(page, 'Number').fill('F1');
  await page.getByTestId('button-save').click();
  await expect(page.getByTestId('address-groups-card')).toContainText('Kunden');
  await expect(page.getByTestId('address-location-card')).toContainText('Kiel');

  await page.getByTestId('button-edit').click();
  await field(page, 'Fax').fill('');
  await page.getByTestId('button-save').click();
  await expect(shown(page, 'address-contact-card')).not.toContainText('123');
  expect(await service.getRecord('addresses', 'new1')).toMatchObject({ fax: '', number: 'F1' });

  await page.getByTestId('button-delete').click();
  await page.getByTestId('address-dialog-delete-confirmation').getByTestId('button-delete').click();
  await shown(page, 'searchBar-input').fill('Fish market');
  await expect(page.getByText('No addresses')).toBeVisible();
});

test('nothing of an abandoned form reaches the next', async ({ openApp, service }) => {
  const page = await openApp();
  const { name1 } = await service.getRecord('addresses', 'a4');
  await signIn(page);
  await openModule(page, 'addresses');
  await openAddress(page, String(name1));
  await page.getByTestId('button-edit').click();
  await field(page, 'Name').fill('Abandoned');
  await page.getByTestId('button-cancel').click();
  await page.getByTestId('address-dialog-cancel-confirmation').getByTestId('button-cancel').click();
  await expect(field(page, 'Name')).toHaveValue('Abandoned');

  await page.goBack();
  await shown(page, 'button-edit').click();
  await expect(field(page, 'Name')).toHaveValue(String(name1));
  await expect(page.getByTestId('button-save')).toBeDisabled();
});
