import type { Page } from '@playwright/test';
import { expect, openModule, signIn, test } from './support/fixtures.ts';

const get = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const getField = (page: Page, name: string) => page.getByRole('textbox', { exact: true, name });

test('creates and sends an order, then edits its time on a 12-hour clock', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ locale: 'en-US', viewport: 'tablet' });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'orders');
  await get(page, 'floating-action-button').click();
  await get(page, 'create-new-order-button').click();
  await expect(get(page, 'save-button')).toBeDisabled();
  await getField(page, 'Order number').fill('N-1');
  await getField(page, 'Time').fill('1430');
  await get(page, 'send-button').click();
  await expect(get(page, 'order-edit-vehicle-control')).toContainText('Please choose a vehicle');

  await get(page, 'order-edit-vehicle-control').click();
  await get(page, 'objects-list-item').first().click();
  await get(page, 'order-edit-destination-control').click();
  await get(page, 'searchBar-input').fill('Husum');
  await get(page, 'locations-list-item').first().click();
  await get(page, 'send-button').click();
  await expect(get(page, 'order-detail-card')).toContainText('Husum');
  expect(await service.getRecord('orders', 'new1')).not.toMatchObject({ currentState: 'UNSENT' });

  await get(page, 'button-edit').click();
  await expect(get(page, 'order-edit-vehicle-control')).toBeDisabled();
  await expect(get(page, 'send-button')).toHaveCount(0);
  await getField(page, 'Time').fill('0245');
  await service.addFault({ kind: 'stall', method: 'PUT', path: '/api/orders*' });
  await get(page, 'save-button').click();
  // A save cannot be taken back, so leaving must not offer to discard it.
  await get(page, 'image-header-back-icon').click();
  await expect(get(page, 'button-discard')).toHaveCount(0);
  await service.clearFaults();
  await expect(get(page, 'order-detail-card')).toBeVisible();
  expect(await service.getRecord('orders', 'new1')).toMatchObject({
    executionDateTime: expect.stringContaining('T14:45:00'),
    number: 'N-1',
  });

  await get(page, 'button-duplicate').click();
  await expect(getField(page, 'Order number')).toHaveValue('');
  await getField(page, 'Order text').fill('Never saved');
  await get(page, 'cancel-button').click();
  await get(page, 'button-discard').click();
  await get(page, 'button-edit').click();
  await expect(getField(page, 'Order text')).toHaveValue('');
});

test('starts orders from the map, a vehicle and an address, and returns to each', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ viewport: 'tablet' });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await get(page, 'search-button').click();
  await get(page, 'searchBar-input').fill('Husum');
  await get(page, 'locations-list-item').first().click();
  await get(page, 'button-insert-order').click();
  await expect(get(page, 'order-edit-destination-control')).toContainText('Husum');
  await get(page, 'cancel-button').click();
  await expect(get(page, 'location-overlay')).toBeVisible();

  await page.mouse.click(1000, 600, { delay: 800 });
  await get(page, 'point-on-map-overlay').getByTestId('button-insert-order').click();
  await get(page, 'save-button').click();
  await expect(get(page, 'order-detail-card')).toContainText('Not sent');
  await get(page, 'image-header-back-icon').click();
  await expect(get(page, 'map-main-screen')).toBeVisible();

  const { name } = await service.getRecord('objects', '1002');
  await openModule(page, 'objects');
  await get(page, 'objects-list-item')
    .filter({ hasText: String(name) })
    .click();
  await get(page, 'styled-icon-tab-orders').click();
  await get(page, 'floating-action-button').click();
  await get(page, 'create-new-order-button').click();
  await expect(get(page, 'order-edit-vehicle-control')).toContainText(String(name));
  await get(page, 'cancel-button').click();
  await expect(get(page, 'object-details-tab-orders')).toBeVisible();
  await get(page, 'header-back-button').click();

  await openModule(page, 'addresses');
  await get(page, 'addresses-list-item').first().click();
  await get(page, 'button-insert-order').click();
  await get(page, 'save-button').click();
  await expect(get(page, 'button-insert-order')).toBeVisible();
  expect(await service.getRecord('orders', 'new2')).toMatchObject({
    destinationAddress: { addressId: expect.any(String) },
  });
});
