/*
 * Checks the notification list and its cards: touch gestures, resolving one or several events, and
 * an open card following changes made in the service. `swipe` drags with the mouse and
 * `dragFinger` sends real touch events, both starting from a row's current position. Tests prepare
 * records through `service`, act in the page, and compare either the page or the stored record.
 * Traffic is stopped in each test so that rows do not shift meanwhile.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, getVisible, openModule, signIn, test } from './support/fixtures.ts';

const getRows = (page: Page) => getVisible(page, 'notifications-list-item');

async function swipe(page: Page, row: Locator) {
  // Hovering waits for the row to be stable and scrolls it into view, so the position read next is
  // the final one. The drag then runs from 300 to about 100 pixels across.
  await row.hover({ position: { x: 300, y: 20 } });
  const { y = 0 } = (await row.boundingBox()) ?? {};
  await page.mouse.down();
  // Eight intermediate moves make this a drag that the row can follow, not a single jump.
  await page.mouse.move(100, y + 20, { steps: 8 });
  await page.mouse.up();
}

/** Playwright's touchscreen can only tap. */
async function dragFinger(page: Page, row: Locator, dx: number, dy: number) {
  await row.hover();
  const { y = 0 } = (await row.boundingBox()) ?? {};
  // Touch events go through the Chrome DevTools Protocol, so this helper works only in Chromium.
  const session = await page.context().newCDPSession(page);
  // Eleven events: step 0 puts the finger down and the rest move it evenly. With `dx` at -200, x
  // runs 300, 280, 260 and so on to 100.
  for (let step = 0; step <= 10; step += 1) {
    await session.send('Input.dispatchTouchEvent', {
      touchPoints: [{ x: 300 + (dx * step) / 10, y: y + 20 + (dy * step) / 10 }],
      type: step === 0 ? 'touchStart' : 'touchMove',
    });
  }
  // The end event must carry no touch points, since the finger has left the screen.
  await session.send('Input.dispatchTouchEvent', { touchPoints: [], type: 'touchEnd' });
}

test('a finger swipes a row sideways, and scrolls the list up', async ({ openApp, service }) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await signIn(page);
  await openModule(page, 'notifications');
  const row = getRows(page).first();
  await dragFinger(page, row, -200, 0);
  // The finger travels 200 pixels but the row comes to rest 120 to the left. Polling covers the
  // animation, and rounding covers fractions of a pixel.
  await expect.poll(async () => Math.round((await row.boundingBox())?.x ?? 0)).toBe(-120);

  // This drag leans 20 pixels sideways on its 200 upwards, and must still count as scrolling.
  await dragFinger(page, getRows(page).nth(3), -20, -200);
  await expect
    .poll(() => page.getByTestId('notifications-list').evaluate(({ scrollTop }) => scrollTop))
    .toBeGreaterThan(100);
});

test('resolves one event by a swipe and the listed ones at once', async ({ openApp, service }) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  // The shared word makes one search find all three events, while the id in the text tells the
  // rows apart.
  for (const id of ['7001', '7002', '7003']) {
    await service.changeRecord('objectEvents', id, {
      eventMessage: { text: `Hatch ${id}` },
      repeatCount: 0,
    });
  }
  await signIn(page);
  await openModule(page, 'notifications');
  await getVisible(page, 'searchBar-input').fill('hatch');
  // An array demands exactly these rows in this order, so no other event matches the search.
  await expect(getRows(page)).toHaveText([/7001/, /7002/, /7003/]);

  await swipe(page, getRows(page).first());
  await getVisible(page, 'notifications-list-item-resolve').first().click();
  await expect(getRows(page)).toHaveText([/7002/, /7003/]);

  await getVisible(page, 'floating-action-button').click();
  await page.getByRole('button', { name: 'Resolve all (2)' }).click();
  await expect(page.getByText('No notifications found')).toBeVisible();
  // Event 7004 was not among the listed rows, so resolving all must have left it alone.
  expect(await service.getRecord('objectEvents', '7004')).toMatchObject({ resolved: false });

  await getVisible(page, 'searchBar-filterButton').click();
  await page.getByRole('radio', { name: 'Resolved notifications' }).click();
  await page.getByTestId('button-show').click();
  // The search text is still in place, so the three are 7001 from the swipe and the two resolved
  // together.
  await expect(getVisible(page, 'header-counter')).toHaveText(/\(3\/\d+\)/);
});

test("a vehicle's event opens its order, stays open when resolved and closes when deleted", async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  await service.changeRecord('objectEvents', '7005', { objectId: '1001' });
  const { eventMessage } = await service.getRecord('objectEvents', '7005');
  const { name } = await service.getRecord('objects', '1001');
  await signIn(page);
  await openModule(page, 'objects');
  await page
    .getByTestId('objects-list-item')
    .filter({ hasText: String(name) })
    .first()
    .click();
  await page.getByTestId('styled-icon-tab-notifications').click();
  // `Object()` returns `any`, which lets the test reach into the untyped message for the order it
  // names.
  await getRows(page)
    .filter({ hasText: Object(eventMessage).params.order })
    .first()
    .click();

  const card = page.getByTestId('notification-card');
  await page.getByTestId('open-order-details-notification-message').click();
  await expect(page.getByTestId('order-detail-card')).toBeVisible();
  await getVisible(page, 'header-back-button').click();
  await card.getByRole('button', { name: 'Resolve' }).click();
  await expect(card).toContainText(/Resolved.* by /);

  // Clearing the resolution while the card is open must turn its details into a dash without a
  // reload.
  await service.changeRecord('objectEvents', '7005', { resolution: null });
  await expect(card).toContainText(/Resolved—$/);
  // Deleting the open event must close its card and lead back to the vehicle's own notifications
  // tab, not just show the message.
  await service.removeRecord('objectEvents', '7005');
  await expect(page.getByText('This notification no longer exists')).toBeVisible();
  await expect(page.getByTestId('object-details-tab-notifications')).toBeVisible();
});
