/*
 * Checks orders from the list to the card and form, including failed requests, lost connections
 * and separate filters. Tests change records directly in the service and expect the page to
 * follow, with traffic stopped so that nothing else alters them. `getRows` and `getSearch` keep to
 * visible elements, since the screens of other modules can remain in the DOM.
 */
import type { Page } from '@playwright/test';
import { expect, openModule, pickBySearch, signIn, test } from './support/fixtures.ts';

const getRows = (page: Page) => page.getByTestId('order-list-item').filter({ visible: true });
const getSearch = (page: Page) => page.getByTestId('searchBar-input').filter({ visible: true });
const getDialog = (page: Page) => page.getByTestId('order-dialog-cancel-confirmation');

test('finds an order, then sends, cancels and deletes it, and says when loading fails', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ viewport: 'tablet' });
  await service.setTraffic({ moving: false });
  // With the current time the order is in the list. A date far ahead takes it out, as the next
  // test shows.
  await service.changeRecord('orders', 'o13', { executionDateTime: new Date().toISOString() });
  await signIn(page);
  await openModule(page, 'orders');
  await getSearch(page).fill('a-1013');
  await expect(getRows(page)).toHaveText([/A-1013.*Not sent/]);
  await getRows(page).click();

  const card = page.getByTestId('order-detail-card');
  // The first attempt to send is refused and the card must still say so, while the same button has
  // to work the second time.
  await service.addFault({ path: '/api/orders/o13/send', kind: 'status', status: 400 });
  await page.getByTestId('button-send').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(card).toContainText('Not sent');
  await page.getByTestId('button-send').click();
  await page.getByTestId('button-cancel').click();
  await getDialog(page).getByTestId('button-yes').click();
  await expect(card).toContainText('Cancelled');

  await page.getByTestId('button-delete').click();
  // The card and the dialog both have a button with this id, so the click has to be limited to the
  // dialog.
  await getDialog(page).getByTestId('button-delete').click();
  // The search for the deleted order is still active, which leaves the list empty.
  await expect(page.getByText('No orders found')).toBeVisible();

  // Repeating the fault 99 times makes further requests fail too, so that a retry cannot hide the
  // message.
  await service.addFault({ path: '/api/orders', kind: 'status', status: 503, times: 99 });
  await page.reload();
  await expect(page.getByTestId('load-failure')).toBeVisible();
});

test('an open order and its form catch up with what they missed while disconnected', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ viewport: 'tablet' });
  await service.setTraffic({ moving: false });
  await service.changeRecord('orders', 'o13', { executionDateTime: new Date().toISOString() });
  await signIn(page);
  await openModule(page, 'orders');
  await pickBySearch(page, 'order-list-item', 'A-1013');
  const card = page.getByTestId('order-detail-card');
  await expect(card).toContainText('Not sent');

  /** Waits until the app has noticed, because a shorter interruption would cause no refresh. */
  const disconnect = async () => {
    // The listener must exist before the connection is cut, or the failing request could be
    // missed. That request, to the root of port 8791, is the sign that the app has noticed.
    const check = page.waitForEvent('requestfailed', (request) => request.url().endsWith(':8791/'));
    await page.context().setOffline(true);
    await check;
  };
  await disconnect();
  const executionDateTime = '2030-01-15T12:00:00Z';
  // The change is made while the page is offline, so it can only arrive by catching up after the
  // reconnection.
  await service.changeRecord('orders', 'o13', { description: 'Neue Rampe', executionDateTime });
  await page.context().setOffline(false);
  await expect(card).toContainText('Neue Rampe');

  // The order has left the list, so only the form itself can notice that it has a new vehicle.
  await page.getByTestId('button-edit').click();
  const contact = page.getByRole('textbox', { name: 'Contact', exact: true });
  // Unsaved input that the coming refresh of the form must not overwrite.
  await contact.fill('Half-typed');
  await disconnect();
  await service.changeRecord('orders', 'o13', { currentState: 'SENT', objectId: '1004' });
  await page.context().setOffline(false);
  // The vehicle field locks once the order is sent, which shows that the form has taken in the new
  // state.
  await expect(page.getByTestId('order-edit-vehicle-control')).toBeDisabled();
  await expect(contact).toHaveValue('Half-typed');
  await page.getByTestId('save-button').click();
  await expect(card).toBeVisible();
  // The save must combine both sides: the contact typed here and the vehicle assigned meanwhile. A
  // form still holding the old vehicle would have undone the assignment.
  expect(await service.getRecord('orders', 'o13')).toMatchObject({
    contact: { name: 'Half-typed' },
    objectId: '1004',
  });

  await disconnect();
  await service.removeRecord('orders', 'o13');
  await page.context().setOffline(false);
  // An order deleted during the interruption must close its card after the reconnection.
  await expect(card).toHaveCount(0);
});

test("a vehicle's orders and the orders tab each keep their own list and filter", async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'orders');
  await page.getByTestId('searchBar-filterButton').filter({ visible: true }).click();
  await page.getByRole('checkbox', { name: 'Finished' }).click();
  await page.getByTestId('button-show').click();
  await getSearch(page).fill('1001');
  // Filter and search together leave one finished order, a state that is easy to recognise later
  // on.
  await expect(getRows(page)).toHaveText([/A-1001.*Completed/]);

  // Looks up which vehicle order `o3` belongs to, so the test does not depend on how orders are
  // assigned.
  const { objectId } = await service.getRecord('orders', 'o3');
  const { name } = await service.getRecord('objects', String(objectId));
  await openModule(page, 'objects');
  await page
    .getByTestId('objects-list-item')
    .filter({ hasText: String(name) })
    .click();
  await page.getByTestId('styled-icon-tab-orders').click();
  // A-1003 does not match the search for 1001 in the orders tab, so the vehicle's list cannot be
  // using it.
  await expect(getRows(page).first()).toContainText('A-1003');
  // Changes an order while the vehicle's list is open, and the group heading with its count must
  // follow.
  await service.changeRecord('orders', 'o3', { currentState: 'SUSPENDED' });
  await expect(page.getByTestId('object-details-tab-orders')).toContainText(/Pending \(\d\)/);

  await page.getByTestId('header-back-button').filter({ visible: true }).click();
  await openModule(page, 'orders');
  // The visit to the vehicle must leave the tab as it was, with both its filter and its search
  // text.
  await expect(getRows(page)).toHaveText([/A-1001.*Completed/]);
  await expect(getSearch(page)).toHaveValue('1001');
});
