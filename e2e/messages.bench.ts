import { expect, getVisible, openModule, signIn, test } from './support/fixtures.ts';
import { measureLongestTask, report } from './support/measure.ts';

/** Long enough to include a poll. */
const DURATION = 12_000;

test('longest tasks with 10,000 messages', async ({ openApp, service }) => {
  const page = await openApp({ messages: 10_000 });
  await service.setTraffic({ moving: false });
  const receive = (text: string) => {
    const time = new Date().toISOString();
    return service.putRecord('textMessages', text, {
      creationTime: time,
      lastModifiedTime: time,
      receiver: { type: 'DISPATCHER', userId: 'u1' },
      sender: { objectId: '1004', type: 'UNIT' },
      status: 'RECEIVED',
      text,
      textMessageId: text,
      type: 'TEXT',
    });
  };
  await receive('Quartz');
  await signIn(page);
  await openModule(page, 'messages');
  await getVisible(page, 'searchBar-input').fill('Quartz');
  await page.getByTestId('messages-list-item').filter({ hasText: 'Quartz' }).click();
  await expect(page.getByTestId('message-details-list-item').first()).toBeVisible();
  await page.getByTestId('message-send-bar-text-input').click();
  // Let the start-up requests and the first cache write finish.
  await page.waitForTimeout(DURATION);

  const actions = {
    typing: () => page.keyboard.type('x'.repeat(DURATION / 200), { delay: 200 }),
    async scrolling() {
      await page.mouse.move(200, 400);
      for (let step = 0; step < DURATION / 200; step += 1) {
        await page.mouse.wheel(0, -150);
        await page.waitForTimeout(200);
      }
    },
  };
  for (const [name, action] of Object.entries(actions)) {
    // Otherwise the poll would get a 304.
    await receive(`New while ${name}`);
    report(`Conversation: longest task while ${name}`, await measureLongestTask(page, action), 50);
  }
});
