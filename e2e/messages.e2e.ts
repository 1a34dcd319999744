import type { Page } from '@playwright/test';
import type { DemoService } from './support/demoService.ts';
import { expect, getVisible, openModule, pickBySearch, signIn, test } from './support/fixtures.ts';

/** Hidden screens in the stack contain the same test ids. */
const getBubble = (page: Page, text: string) =>
  getVisible(page, 'message-details-list-item').filter({ hasText: text });

function receive(service: DemoService, id: string, minutesAgo: number, fields: object = {}) {
  const time = new Date(Date.now() - minutesAgo * 60_000).toISOString();
  return service.putRecord('textMessages', id, {
    creationTime: time,
    lastModifiedTime: time,
    receiver: { type: 'DISPATCHER', userId: 'u1' },
    sender: { objectId: '1004', type: 'UNIT' },
    status: 'RECEIVED',
    text: `Text ${id}.`,
    textMessageId: id,
    tripMode: 'BUSINESS',
    type: 'TEXT',
    ...fields,
  });
}

test('marks only what was on screen, keeps the draft, and sends it', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ messages: 0 });
  await service.setTraffic({ moving: false });
  for (let number = 1; number <= 60; number += 1) await receive(service, `m${number}`, 60 - number);
  const getStatus = async (id: string) => (await service.getRecord('textMessages', id)).status;
  await signIn(page);
  await expect(page.getByTestId('tab-bar-button-messages')).toContainText('60');
  await openModule(page, 'messages');
  const row = page.getByTestId('messages-list-item');
  await row.click();

  await expect(getBubble(page, 'Text m60.')).toContainText('Read:');
  const input = page.getByTestId('message-send-bar-text-input');
  await input.fill('Gate 4 is free');
  await getVisible(page, 'image-header-back-icon').click();
  await row.click();
  await expect(input).toHaveValue('Gate 4 is free');
  expect(await getStatus('m1')).toBe('RECEIVED');

  await getBubble(page, 'Text m60.').hover();
  await page.mouse.wheel(0, -5000);
  await expect.poll(() => getStatus('m1')).toBe('READ');

  await getBubble(page, 'Text m1.').click();
  for (const [key, text] of [
    ['End', 'Text m60.'],
    ['Home', 'Text m1.'],
  ] as const) {
    await page.keyboard.press(key);
    await expect(getBubble(page, text)).toBeInViewport();
  }

  await page.getByTestId('message-send-bar-send-button').click();
  await expect(getBubble(page, 'Gate 4 is free')).toBeInViewport({ ratio: 1 });
  await expect(input).toHaveValue('');
});

test('marks by hand when the setting is off, and starts a new conversation', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ messages: 0 });
  await service.setTraffic({ moving: false });
  await service.changeRecord('objects', '1001', { name: 'Quartz' });
  for (const number of [1, 2, 3]) await receive(service, `m${number}`, number);
  await signIn(page);
  await openModule(page, 'settings');
  await page.getByRole('button', { name: 'Messages' }).click();
  await page.getByRole('radio', { name: 'Mark as read by hand' }).click();
  await page.goBack();
  await page.goBack();

  await openModule(page, 'messages');
  await page.getByTestId('messages-list-item').click();
  const buttons = getVisible(page, 'message-mark-as-read-button');
  await getBubble(page, 'Text m2.').getByTestId('message-mark-as-read-button').click();
  await expect(buttons).toHaveCount(2);
  await page.getByTestId('message-mark-all-as-read-button').click();
  await expect(buttons).toHaveCount(0);
  await getVisible(page, 'image-header-back-icon').click();
  await expect(page.getByTestId('tab-bar-button-messages')).not.toContainText(/\d/);

  await getVisible(page, 'floating-action-button').click();
  await page.getByTestId('create-new-chat-button').click();
  await pickBySearch(page, 'objects-list-item', 'Quartz');
  await page.getByTestId('message-send-bar-text-input').fill('Hello');
  await page.getByTestId('message-send-bar-send-button').click();
  await expect(getBubble(page, 'Hello')).toBeInViewport();
  await getVisible(page, 'image-header-back-icon').click();
  await expect(getVisible(page, 'searchBar-input')).toHaveValue('Quartz');
  await expect(getVisible(page, 'messages-list-item')).toHaveText([/Quartz.*Hello/]);
});

test('an order report in the map’s conversation leads to the order and back', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ messages: 0 });
  await service.setTraffic({ moving: false });
  await service.changeRecord('objects', '1004', { name: 'Basalt' });
  await receive(service, 'm1', 1, { orderId: 'o3', type: 'ORDER_STATUS' });
  await signIn(page);
  await page.getByTestId('search-button').click();
  await pickBySearch(page, 'objects-list-item', 'Basalt');
  await page.getByTestId('messages-quick-action-button').click();
  await page.getByTestId('message-show-order-link').click();
  await page.getByTestId('order-screen-details').getByTestId('image-header-back-icon').click();
  await expect(getBubble(page, 'Text m1.')).toBeVisible();
  await getVisible(page, 'image-header-back-icon').click();
  await expect(page.getByTestId('messages-quick-action-button')).toBeVisible();
});

test('a hidden page reads nothing, and catches up when it is shown', async ({
  openApp,
  service,
}) => {
  const page = await openApp({ messages: 0 });
  await service.setTraffic({ moving: false });
  await page.clock.install();
  await receive(service, 'm1', 1);
  await signIn(page);
  const tab = page.getByTestId('tab-bar-button-messages');
  await expect(tab).toContainText('1');

  const changeVisibility = (visibility: DocumentVisibilityState) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  await changeVisibility('hidden');
  await service.clearRequests();
  await receive(service, 'm2', 0);
  await page.clock.runFor('01:00');
  const paths = (await service.getRequests()).map(({ path }) => path);
  expect(paths).not.toContain('/api/textMessages');
  await changeVisibility('visible');
  await expect(tab).toContainText('2');
});
