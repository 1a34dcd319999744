/*
 * Checks the order form: what it demands before saving or sending, how it treats times and drafts,
 * and where it leads afterwards. The first test follows one order from creation through editing to
 * a discarded copy. The second opens the form from several places and expects to return to the
 * right one. Stored orders are read by the ids `new1` and `new2`, so the number and sequence of
 * saved orders matter.
 */
import type { Page } from '@playwright/test';
import { expect, getVisible, openModule, signIn, test } from './support/fixtures.ts';

/**
 * Without `exact`, a name would also match as part of a longer label.
 */
const getField = (page: Page, name: string) => page.getByRole('textbox', { exact: true, name });

test('creates and sends an order, then edits its time on a 12-hour clock', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ locale: 'en-US', viewport: 'tablet' });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'orders');
  await getVisible(page, 'floating-action-button').click();
  await getVisible(page, 'create-new-order-button').click();
  await expect(getVisible(page, 'save-button')).toBeDisabled();
  await getField(page, 'Order number').fill('N-1');
  // Three digits are not yet a valid time, but the message has to wait until the field loses
  // focus.
  await getField(page, 'Time').fill('103');
  const timeError = page.getByText('Please enter a valid time.');
  await expect(timeError).toHaveCount(0);
  await getField(page, 'Time').blur();
  await expect(timeError).toBeVisible();
  await getField(page, 'Time').fill('1430');
  // Sending without a vehicle must be answered by a message at the vehicle field, not by a
  // request.
  await getVisible(page, 'send-button').click();
  await expect(getVisible(page, 'order-edit-vehicle-control')).toContainText(
    'Please choose a vehicle',
  );

  await getVisible(page, 'order-edit-vehicle-control').click();
  await getVisible(page, 'objects-list-item').first().click();
  await getVisible(page, 'order-edit-destination-control').click();
  await getVisible(page, 'searchBar-input').fill('Husum');
  await getVisible(page, 'locations-list-item').first().click();
  await getVisible(page, 'send-button').click();
  await expect(getVisible(page, 'order-detail-card')).toContainText('Husum');
  expect(await service.getRecord('orders', 'new1')).not.toMatchObject({ currentState: 'UNSENT' });

  await getVisible(page, 'button-edit').click();
  // Once the order is sent, its vehicle is fixed and it cannot be sent again, though other fields
  // stay editable.
  await expect(getVisible(page, 'order-edit-vehicle-control')).toBeDisabled();
  await expect(getVisible(page, 'send-button')).toHaveCount(0);
  // Only the digits are entered. The field held 14:30, so it keeps the afternoon, and 02:45 is
  // stored as 14:45.
  await getField(page, 'Time').fill('0245');
  // Holding back the answer to the save keeps it pending while the test tries to leave the form.
  await service.addFault({ kind: 'stall', method: 'PUT', path: '/api/orders*' });
  await getVisible(page, 'save-button').click();
  // A save cannot be taken back, so leaving must not offer to discard it.
  await getVisible(page, 'image-header-back-icon').click();
  await expect(getVisible(page, 'button-discard')).toHaveCount(0);
  // Lets the held request go, after which the form must close and show the saved order.
  await service.clearFaults();
  await expect(getVisible(page, 'order-detail-card')).toBeVisible();
  const { executionDateTime, number } = await service.getRecord('orders', 'new1');
  expect(number).toBe('N-1');
  // `toTimeString` uses the time zone of the test process, so the check relies on the browser
  // using the same one.
  expect(new Date(String(executionDateTime)).toTimeString()).toMatch('14:45:00');

  await getVisible(page, 'button-duplicate').click();
  // A copy starts without the order number, which belongs to the original.
  await expect(getField(page, 'Order number')).toHaveValue('');
  await getField(page, 'Order text').fill('Never saved');
  await getVisible(page, 'cancel-button').click();
  await getVisible(page, 'button-discard').click();
  await getVisible(page, 'button-edit').click();
  // The discarded text belonged to the copy, and must not turn up in the original order's form.
  await expect(getField(page, 'Order text')).toHaveValue('');
});

test('starts orders from the map, a vehicle and an address, and returns to each', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ viewport: 'tablet' });
  await service.setTraffic({ moving: false });
  await signIn(page);
  await getVisible(page, 'search-button').click();
  await getVisible(page, 'searchBar-input').fill('Husum');
  await getVisible(page, 'locations-list-item').first().click();
  await getVisible(page, 'button-insert-order').click();
  await expect(getVisible(page, 'order-edit-destination-control')).toContainText('Husum');
  // The destination was filled in by the app, not by the user, so cancelling asks no question and
  // returns to the place.
  await getVisible(page, 'cancel-button').click();
  await expect(getVisible(page, 'location-overlay')).toBeVisible();

  // Holding the button for 800 ms makes this a long press, which picks a point on the map.
  await page.mouse.click(1000, 600, { delay: 800 });
  // Looks inside this overlay, because the one for a found place has a button with the same id.
  await getVisible(page, 'point-on-map-overlay').getByTestId('button-insert-order').click();
  await getVisible(page, 'save-button').click();
  // An order can be saved without a vehicle, and then counts as not sent.
  await expect(getVisible(page, 'order-detail-card')).toContainText('Not sent');
  await getVisible(page, 'image-header-back-icon').click();
  await expect(getVisible(page, 'map-main-screen')).toBeVisible();

  const { name } = await service.getRecord('objects', '1002');
  await openModule(page, 'objects');
  await getVisible(page, 'objects-list-item')
    .filter({ hasText: String(name) })
    .click();
  await getVisible(page, 'styled-icon-tab-orders').click();
  await getVisible(page, 'floating-action-button').click();
  await getVisible(page, 'create-new-order-button').click();
  await expect(getVisible(page, 'order-edit-vehicle-control')).toContainText(String(name));
  await getVisible(page, 'cancel-button').click();
  await expect(getVisible(page, 'object-details-tab-orders')).toBeVisible();
  await getVisible(page, 'header-back-button').click();

  await openModule(page, 'addresses');
  await getVisible(page, 'addresses-list-item').first().click();
  await getVisible(page, 'button-insert-order').click();
  await getVisible(page, 'save-button').click();
  // Saving here returns to the address, unlike the order from a map point, which opened its own
  // card.
  await expect(getVisible(page, 'button-insert-order')).toBeVisible();
  // This is the second order saved in this test, as cancelled forms create none. It must refer to
  // the address by its id, not merely copy its text.
  expect(await service.getRecord('orders', 'new2')).toMatchObject({
    destinationAddress: { addressId: expect.any(String) },
  });
});
