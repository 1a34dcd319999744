import type { Page } from '@playwright/test';
import type { DemoService } from './demoService.ts';
import { expect, getVisible, openModule } from './fixtures.ts';

/** A truck with a driver, tyre sensors and a conversation. */
const OBJECT_ID = '1001';
const ALARM_ID = '7009';
const MESSAGE = 'Rampe 4 ist frei, bitte direkt anfahren.';
const ADDRESS_NAME = 'Fischhalle Husum';

interface Day {
  /** Called on each screen, once its content has loaded. */
  onScreen: (name: string) => Promise<unknown>;
  page: Page;
  service: DemoService;
}

function drive({ onScreen, page }: Day) {
  return {
    back: () => getVisible(page, 'header-back-button').click(),
    fill: (testId: string, text: string, index = 0) =>
      getVisible(page, testId).nth(index).fill(text),
    press: (testId: string, hasText?: string) =>
      getVisible(page, testId).filter({ hasText }).first().click(),
    /** With little room, a bar's less important buttons are behind its overflow button. */
    pressInBar: async (testId: string) => {
      const [button, overflow] = [
        getVisible(page, testId),
        getVisible(page, 'bottom-button-bar-dots'),
      ];
      await button.or(overflow).first().hover();
      if (!(await button.isVisible())) await overflow.click();
      await button.click();
    },
    /** Waits for the results, since a row that moves under the finger misses its press. */
    search: async (rowId: string, text: string) => {
      await getVisible(page, 'searchBar-input').fill(text);
      await expect(getVisible(page, rowId).filter({ hasNotText: text })).toHaveCount(0);
    },
    see: async (name: string, testId: string, hasText?: string) => {
      await expect(getVisible(page, testId).filter({ hasText }).first()).toBeVisible();
      await onScreen(name);
    },
  };
}

async function checkVehicle(day: Day, vehicle: string) {
  const { press, search, see } = drive(day);
  await expect(getVisible(day.page, 'map-control-button-fit-map-to-markers')).toBeEnabled();
  await see('map', 'main-map');
  await press('search-button');
  await search('objects-list-item', vehicle);
  await see('map-search', 'objects-list-item', vehicle);
  await press('objects-list-item', vehicle);
  await see('map-sheet', 'object-compact-view');
  await press('image-header');
  await see('vehicle', 'object-position-card');
  await press('styled-icon-tab-tpms');
  await see('tyres', 'tire-R1');
  await press('styled-icon-tab-drivers');
  await see('driver', 'object-driver-card');
  await getVisible(day.page, 'driver-rdt-today-card').evaluate((card) => card.scrollIntoView());
  await see('driving-times', 'driver-rdt-today-card');
}

async function writeToVehicle(day: Day) {
  const { back, fill, press, pressInBar, see } = drive(day);
  // The tab's own button collapses the sheet.
  await press('tab-bar-button-map');
  await pressInBar('messages-quick-action-button');
  await fill('message-send-bar-text-input', MESSAGE);
  await press('message-send-bar-send-button');
  await see('conversation', 'message-details-list-item', MESSAGE);
  await back();
  await openModule(day.page, 'messages');
  await see('messages', 'messages-list-item', MESSAGE);
}

async function createAddress(day: Day) {
  const { fill, press, search, see } = drive(day);
  await openModule(day.page, 'addresses');
  await see('addresses', 'addresses-list-item');
  await press('floating-action-button');
  await see('addresses-menu', 'create-new-address-button');
  await press('create-new-address-button');
  await fill('text-input', 'F1');
  await fill('text-input', ADDRESS_NAME, 1);
  await see('address-editor', 'address-edit-location-control');
  await press('address-edit-location-control');
  await search('locations-list-item', 'Husum');
  await see('address-search', 'locations-list-item', 'Husum');
  await press('locations-list-item', 'Husum');
  await see('address-editor-location', 'address-edit-location-control', 'Husum');
  await press('button-save');
  await see('address', 'address-location-card', 'Husum');
}

async function sendOrder(day: Day, vehicle: string) {
  const { page, service } = day;
  const { back, fill, press, pressInBar, search, see } = drive(day);
  await pressInBar('button-insert-order');
  await press('order-edit-vehicle-control');
  await search('objects-list-item', vehicle);
  await see('order-vehicle', 'objects-list-item', vehicle);
  await press('objects-list-item', vehicle);
  await see('order-editor', 'order-edit-vehicle-control', vehicle);
  await fill('text-input', 'A-2001');
  await getVisible(page, 'text-input')
    .last()
    .evaluate((field) => field.scrollIntoView());
  await see('order-editor-type', 'save-button');
  await pressInBar('send-button');
  await see('address-after-order', 'address-location-card');
  await back();
  await back();

  await openModule(page, 'orders');
  await see('orders', 'order-list-item');
  await search('order-list-item', 'A-2001');
  await press('order-list-item', 'A-2001');
  await see('order', 'order-detail-card', ADDRESS_NAME);
  await back();
  expect(await service.getRecord('orders', 'new1')).toMatchObject({
    currentState: expect.not.stringMatching('UNSENT'),
    objectId: OBJECT_ID,
  });
}

async function resolveAlarm(day: Day) {
  const { page, service } = day;
  const { back, press, search, see } = drive(day);
  const text = 'Laderaumtür geöffnet';
  await service.changeRecord('objectEvents', ALARM_ID, { eventMessage: { text } });
  await openModule(page, 'notifications');
  await see('notifications', 'notifications-list-item');
  await search('notifications-list-item', text);
  await press('notifications-list-item', text);
  await see('alarm', 'notification-card', text);
  const resolve = getVisible(page, 'notification-card').getByTestId('button');
  await resolve.click();
  await expect(resolve).toHaveCount(0);
  await see('alarm-resolved', 'notification-card');
  expect(await service.getRecord('objectEvents', ALARM_ID)).toMatchObject({ resolved: true });
  await back();
  await getVisible(page, 'searchBar-input').waitFor();
  // Only a module that was opened from "more" has a back button.
  if (await getVisible(page, 'header-back-button').isVisible()) await back();
}

async function reviewTrips(day: Day, vehicle: string) {
  const { back, press, search, see } = drive(day);
  await openModule(day.page, 'objects');
  await see('vehicles', 'objects-list-item');
  await search('objects-list-item', vehicle);
  await press('objects-list-item', vehicle);
  await press('styled-icon-tab-trips');
  await getVisible(day.page, 'object-details-view').getByTestId('searchBar-filterButton').click();
  // The periods start with "Custom", "Today" and "Yesterday".
  await getVisible(day.page, 'label-button').nth(2).click();
  await see('trips-filter', 'button-show');
  await press('button-show');
  await see('trips', 'trips-list-item');
  await press('trips-list-item');
  await see('trip', 'trip-card');
  await back();
  await back();
}

async function signOut(day: Day) {
  const { press, see } = drive(day);
  await press('tab-bar-button-more');
  await see('more', 'more-navigation-list-item-logout');
  await press('more-navigation-list-item-logout');
  await see('sign-in', 'input_login_password');
}

/**
 * Takes a signed-in user from the map through every feature and signs them out. It goes by test IDs
 * and record data only, so it works in any language and at any size.
 */
export async function walkDispatcherDay(day: Day): Promise<void> {
  const vehicle = String((await day.service.getRecord('objects', OBJECT_ID)).name);
  await checkVehicle(day, vehicle);
  await writeToVehicle(day);
  await createAddress(day);
  await sendOrder(day, vehicle);
  await resolveAlarm(day);
  await reviewTrips(day, vehicle);
  await signOut(day);
}
