/*
 * Signs in a user whose rights to write were taken away, and checks that orders, addresses and
 * messages offer no control for writing. The rights are flags in the demo service, changed before
 * sign-in, so the app starts with the reduced set. Each absence check comes after a wait for
 * content of the same screen, because a count of zero would also hold while the screen is still
 * loading.
 */
import { expect, getVisible, openModule, pickBySearch, signIn, test } from './support/fixtures.ts';

const WRITES = ['editOrder', 'insertAddress', 'editAddress', 'deleteAddress'];

test('a user who may only read is offered no way to write', async ({ openApp, service }) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  // Starts from the record's present flags and drops the listed ones, so all other rights stay as
  // the service has them.
  const readOnly = async (resource: string, id: string, writes: readonly string[]) => {
    const { controlFlags } = await service.getRecord(resource, id);
    return (controlFlags as string[]).filter((flag) => !writes.includes(flag));
  };
  await service.changeUser('anna@demo', {
    controlFlags: await readOnly('controlFlags', 'u1', WRITES),
  });
  // Sending is a right on the vehicle, not on the user. The new name is what the search finds
  // below.
  await service.changeRecord('objects', '1004', {
    controlFlags: await readOnly('objects', '1004', ['sendMessage']),
    name: 'Basalt',
  });
  await signIn(page);

  await openModule(page, 'orders');
  await expect(getVisible(page, 'order-list-item').first()).toBeVisible();
  await expect(getVisible(page, 'floating-action-button')).toHaveCount(0);
  await getVisible(page, 'order-list-item').first().click();
  await expect(page.getByTestId('order-detail-card')).toBeVisible();
  await expect(page.getByTestId('bottom-button-bar')).toHaveCount(0);
  await getVisible(page, 'header-back-button').click();

  await openModule(page, 'addresses');
  await expect(getVisible(page, 'addresses-list-item').first()).toBeVisible();
  await expect(getVisible(page, 'floating-action-button')).toHaveCount(0);

  await getVisible(page, 'header-back-icon').click();
  await openModule(page, 'messages');
  await pickBySearch(page, 'messages-list-item', 'Basalt');
  await expect(getVisible(page, 'message-details-list-item').first()).toBeVisible();
  await expect(page.getByTestId('message-send-bar-text-input')).toHaveCount(0);
});
