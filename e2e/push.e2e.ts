/*
 * Drives push notifications through the simulated device that the page exposes as `device.push`,
 * from choosing topics to tapping a notification. The registration is judged from two sides: the
 * service's request log and the device's own state. `signInWithPush` returns without waiting for
 * the registration, so the tests that use it wait for a request or for the device before they go
 * on. Taps are built as source text, which can be evaluated at once or placed in a script that
 * runs at the next page load.
 */
import type { Page } from '@playwright/test';
import type { DemoService } from './support/demoService.ts';
import { expect, getVisible, openModule, signIn, submitSignIn, test } from './support/fixtures.ts';

const isRegistered = (page: Page) => page.evaluate('device.push.isRegistered');
/**
 * Without `exact`, "Areas" would also match the switch "Notify me about areas", since names are
 * otherwise compared as substrings without regard to case.
 */
const getSwitch = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });

/**
 * Keeps the order of the log, so callers can compare the sequence of methods. The resource may be
 * any part of the path, but its case counts.
 */
async function getWrites(service: DemoService, resource: string) {
  const requests = await service.getRequests();
  return requests.filter(({ method, path }) => method !== 'GET' && path.includes(resource));
}

/**
 * Uses `submitSignIn` because the permission screen that follows has to be answered here, with
 * push switched on.
 */
async function signInWithPush(page: Page) {
  await submitSignIn(page, 'anna@demo', 'demo');
  await getSwitch(page, 'Allow push notifications').click();
  await page.getByTestId('initial-permission_okay-button').click();
}

/**
 * Returns an expression and runs nothing. Not in the foreground but with user interaction means
 * that the user tapped a notification which arrived while the app was in the background.
 */
const tap = (data: Record<string, string>) =>
  `device.push.deliver(${JSON.stringify({ data: { notificationId: 'n1', ...data }, foreground: false, userInteraction: true })})`;

async function openPushSettings(page: Page) {
  await openModule(page, 'settings');
  await page.getByRole('button', { name: 'Push notifications' }).click();
}

test('topics are chosen in the guide and the settings, and limited to vehicles', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await signIn(page);
  await openPushSettings(page);
  // A single topic cannot be switched until push as a whole is allowed.
  await expect(getSwitch(page, 'Areas')).toBeDisabled();
  await getSwitch(page, 'Allow push notifications').click();

  await page.getByTestId('show-welcome-wizard-link').click();
  await expect(page.getByTestId('styled-wizard')).toBeVisible();
  // The guide is a step in the history: going back closes it and returns to the settings, where
  // the same link opens it again.
  await page.goBack();
  await expect(page.getByTestId('styled-wizard')).toBeHidden();
  await page.getByTestId('show-welcome-wizard-link').click();
  await expect(page.getByText(/notifications? a day/).first()).toBeVisible();
  await page.getByTestId('styled-wizard-next-button').click();
  await getSwitch(page, 'Notify me about areas').click();
  // Turns the 390 by 844 screen on its side. With only 390 pixels of height, the heading and the
  // whole switch must still be in view.
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.getByRole('heading', { name: 'Areas' })).toBeInViewport();
  await expect(getSwitch(page, 'Notify me about areas')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 390, height: 844 });
  // Jumps over the pages in between to the one that has the Done button.
  await page.getByTestId('styled-wizard-dot-button-6').click();
  await page.getByRole('button', { name: 'Done' }).click();
  // The choice made in the guide must show up in the settings behind it.
  await expect(getSwitch(page, 'Areas')).toBeChecked();

  await page.getByRole('button', { name: 'Areas' }).click();
  await page.getByTestId('show-filter-button').click();
  await page.getByTestId('checkbox-objects-list-item').first().click();
  await page.getByTestId('button-show').click();
  await expect(page.getByText(/^1 \/ \d+ Vehicles$/)).toBeVisible();
  // Saving goes on after the click, hence the poll. The array has to match in length too, so
  // exactly one vehicle must be stored.
  await expect
    .poll(() => service.getRecord('pushNotificationSubscriptions', 'ps1'))
    .toMatchObject({ enabled: true, objects: [expect.anything()], topicType: 'AREA_FENCING' });

  await service.addFault({
    path: '/api/pushNotificationSubscriptions/*',
    kind: 'status',
    status: 500,
  });
  await getSwitch(page, 'Areas').click();
  await expect(page.getByRole('alert')).toBeVisible();
  // The service refused to switch the topic off, so the switch must show the stored state again
  // and not the attempted one.
  await expect(getSwitch(page, 'Areas')).toBeChecked();
});

test('the registration survives a restart and ends at sign-out', async ({ openApp, service }) => {
  const page = await openApp();
  const getMethods = async () =>
    (await getWrites(service, 'Registrations')).map(({ method }) => method);
  await signInWithPush(page);
  await expect.poll(getMethods).toEqual(['POST']);
  // After a restart the app updates the registration it has: a PATCH follows, not a second POST.
  await page.reload();
  await expect.poll(getMethods).toEqual(['POST', 'PATCH']);

  await page.getByTestId('tab-bar-button-more').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  await signIn(page, 'boris@demo');
  // The full list also shows that the second user's sign-in has registered nothing: a further POST
  // would make it differ.
  expect(await getMethods()).toEqual(['POST', 'PATCH', 'DELETE']);
  expect(await isRegistered(page)).toBe(false);
});

test('a tapped notification opens its record, also from a cold start', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await signInWithPush(page);
  await expect.poll(() => getWrites(service, 'Registrations')).toHaveLength(1);

  // No such order exists, so the tap must end at the order list instead of an empty record.
  await page.evaluate(tap({ 'rovanta.orderId': 'deleted', 'rovanta.topicValue': 'ORDER_STATUS' }));
  await expect(page.getByTestId('orders-main-screen')).toBeVisible();

  await page.evaluate(tap({ 'rovanta.eventId': '7001', 'rovanta.topicValue': 'AREA_FENCING' }));
  await expect(page.getByTestId('notification-card')).toContainText('Hafen Kiel');
  await expect(page.getByTestId('area-shape')).toBeAttached();
  // The list of notifications was not visited before, yet Back has to lead there from the opened
  // one.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('notifications-list-item').first()).toContainText('Hafen Kiel');

  await page.evaluate(tap({ 'rovanta.objectId': '1004', 'rovanta.topicValue': 'TEXT_MESSAGE' }));
  await expect(page.getByTestId('message-send-bar-text-input')).toBeVisible();

  // Like the systems, delivers the tap as soon as the app listens: before its first screen.
  await page.addInitScript(`
    const timer = setInterval(() => {
      if (!globalThis.device?.push?.isRegistered) return;
      clearInterval(timer);
      ${tap({ 'rovanta.orderId': 'o3', 'rovanta.topicValue': 'ORDER_STATUS' })};
    })`);
  // Loads the page anew, which runs the init script. The address is that of the settings, so the
  // order can only appear because of the tap.
  await page.goto(new URL('/settings/main', page.url()).href);
  await expect(page.getByTestId('order-screen-details')).toBeVisible();
  // A cold start has no order list in its history, so the app itself must provide the way back to
  // it.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('orders-main-screen')).toBeVisible();
});

test('an order opened by a notification does not replace a half-typed one unasked', async ({
  openApp,
}) => {
  const page = await openApp();
  const text = page.getByRole('textbox', { name: 'Order text', exact: true });
  await signInWithPush(page);
  await expect.poll(() => isRegistered(page)).toBe(true);
  await openModule(page, 'orders');
  await getVisible(page, 'floating-action-button').click();
  await page.getByTestId('create-new-order-button').click();
  await text.fill('Half-typed');

  // The rounds build on each other: the first cancels and keeps the text, which the second then
  // needs in order to discard it. An empty field at the end shows that the other action went
  // ahead.
  for (const [button, answer, expected] of [
    ['button-duplicate', 'button-cancel', 'Half-typed'],
    ['button-edit', 'button-discard', ''],
  ] as const) {
    // The tap alone must not touch the draft. Only the button pressed on the opened order raises
    // the question.
    await page.evaluate(tap({ 'rovanta.orderId': 'o3', 'rovanta.topicValue': 'ORDER_STATUS' }));
    await getVisible(page, button).click();
    await page.getByTestId('order-dialog-exit-confirmation').getByTestId(answer).click();
    await expect(text).toHaveValue(expected);
  }
});
