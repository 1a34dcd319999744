import type { Page } from '@playwright/test';
import { expect, getVisible, openModule, pickBySearch, signIn, test } from './support/fixtures.ts';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function openAddress(page: Page, name: string) {
  await pickBySearch(page, 'addresses-list-item', name);
}

test('searches and filters the list, and keeps both across tabs', async ({ openApp }) => {
  const page = await openApp();
  await signIn(page);
  await openModule(page, 'addresses');
  const counter = getVisible(page, 'header-counter');
  await getVisible(page, 'searchBar-input').fill('kiel');
  await expect(counter).toContainText('/');
  await getVisible(page, 'header-back-icon').click();
  await openModule(page, 'objects');
  await openModule(page, 'addresses');
  await expect(getVisible(page, 'searchBar-input')).toHaveValue('kiel');

  await getVisible(page, 'searchBar-filterButton').click();
  await getVisible(page, 'smart-filter-show-screen-button').click();
  await getVisible(page, 'address-groups-list-item').filter({ hasText: 'Depots' }).click();
  await getVisible(page, 'button-show').click();
  await expect(getVisible(page, 'addresses-list-item')).toHaveCount(1);

  await getVisible(page, 'searchBar-filterButton').click();
  await getVisible(page, 'button-reset').click();
  await getVisible(page, 'button-show').click();
  await expect(getVisible(page, 'searchBar-input')).toHaveValue('');
  await expect(counter).not.toContainText('/');
});

test('creates, edits and deletes an address', async ({ openApp, service }) => {
  const page = await openApp();
  await signIn(page);
  await openModule(page, 'addresses');
  await getVisible(page, 'floating-action-button').click();
  await page.getByTestId('create-new-address-button').click();
  await field(page, 'Number').fill('5001');
  await field(page, 'Name').fill('Fish market');
  await field(page, 'Fax').fill('123');
  await expect(page.getByTestId('button-save')).toBeDisabled();
  await page.getByTestId('address-edit-location-control').click();
  await getVisible(page, 'searchBar-input').fill('kiel');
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
  await expect(getVisible(page, 'address-contact-card')).not.toContainText('123');
  expect(await service.getRecord('addresses', 'new1')).toMatchObject({ fax: '', number: 'F1' });

  await page.getByTestId('button-delete').click();
  await page.getByTestId('address-dialog-delete-confirmation').getByTestId('button-delete').click();
  await getVisible(page, 'searchBar-input').fill('Fish market');
  await expect(page.getByText('No addresses')).toBeVisible();
});

test('a phone held sideways has room for the details and the buttons of their map', async ({
  openApp,
}) => {
  const page = await openApp();
  await signIn(page);
  await openModule(page, 'addresses');
  await getVisible(page, 'addresses-list-item').first().click();
  const card = page.getByTestId('address-details-card');
  await page.setViewportSize({ width: 780, height: 336 });
  await expect(card).toBeInViewport();
  await page.getByTestId('detail-map-control-button-toggle-details').click();
  await expect(card).toBeHidden();
});

test('nothing of an abandoned form reaches the next', async ({ openApp, service }) => {
  const page = await openApp();
  const { name1 } = await service.getRecord('addresses', 'a4');
  await signIn(page);
  await openModule(page, 'addresses');
  await openAddress(page, String(name1));
  await page.getByTestId('button-edit').click();
  await field(page, 'Name').fill('Abandoned');
  const question = page.getByTestId('address-dialog-cancel-confirmation');
  await page.getByTestId('button-cancel').click();
  await question.getByTestId('button-cancel').click();
  await expect(field(page, 'Name')).toHaveValue('Abandoned');
  const browserQuestion = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  await (await browserQuestion).dismiss();

  const editorUrl = page.url();
  await page.goBack();
  await expect(question).toBeVisible();
  await expect(page).toHaveURL(editorUrl);
  await question.getByTestId('button-discard').click();
  await getVisible(page, 'button-edit').click();
  await expect(field(page, 'Name')).toHaveValue(String(name1));
  await expect(page.getByTestId('button-save')).toBeDisabled();

  await field(page, 'Name').fill('Abandoned');
  await expect(page.getByTestId('button-save')).toBeEnabled();
  await service.addFault({ kind: 'status', path: '/api/addresses', status: 403, times: 99 });
  const check = page.waitForEvent('requestfailed', (request) => request.url().endsWith(':8791/'));
  await page.context().setOffline(true);
  await check;
  await page.context().setOffline(false);
  await expect(field(page, 'Name')).toHaveCount(0);
  await page.goBack();
  await question.getByTestId('button-discard').click();
  await expect(page).not.toHaveURL(editorUrl);
});
