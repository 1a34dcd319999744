import { controlFlagsResource } from '@/account/state/controlFlags';
import type { Fields } from '@/core/records';
import type { AnyAction } from '@/core/types';
import { navigationService } from '@/navigation/model/navigationService';
import { navigationSlice, routeNameChanged } from '@/navigation/state/navigation';
import { objectEventsResource } from '@/notifications/state/objectEvents';
import { objectsResource } from '@/objects/state/objects';
import { ordersResource, receiveOrder } from '@/orders/state/orders';
import type { ReceivedNotification } from '@/platform/pushTypes';
import { createFeatureStore } from '@/testing/testFeature';
import { registerTestModules } from '@/testing/testModules';
import { createPushService } from '@/testing/testPush';
import { generalizeNotification } from '../model/notifications';
import { receivePushNotification } from '../state/pushNotificationDevice';
import { notificationRoutingSaga } from './routing';

const ALL_FLAGS = [
  'messages',
  'notifications',
  'orders',
  'vehicles',
  'viewMessage',
  'viewObject',
  'viewOrder',
];

const create = (topic: string, ids: Fields = {}): ReceivedNotification => ({
  data: { 'google.message_id': 'n1', 'rovanta.topicValue': topic, ...ids },
  foreground: false,
  userInteraction: true,
});
const ORDER = create('ORDER_ARRIVAL', { 'rovanta.orderId': 'r1' });
const ORDER_DETAILS = ['orders/details', { orderId: 'r1' }];

/** Delivers the notifications before the first screen is shown, and returns where the app goes. */
async function coldStart(
  notifications: ReceivedNotification[],
  { controlFlags = ALL_FLAGS, isSilent = false, stored = [] as AnyAction[] } = {},
) {
  jest.useFakeTimers();
  registerTestModules(['messages', 'notifications', 'orders']);
  createPushService({
    objectEvents: [{ eventId: 'e1', objectEventId: 'e1' }],
    objects: [{ objectId: 'o1' }],
    orders: [{ orderId: 'r1' }],
  });
  if (isSilent) globalThis.fetch = () => new Promise(() => {});
  const targets: unknown[] = [];
  jest.spyOn(navigationService, 'navigate').mockImplementation((...args) => targets.push(args));
  jest.spyOn(navigationService, 'navigateToMain').mockImplementation((name) => targets.push(name));
  const store = createFeatureStore(
    [controlFlagsResource, navigationSlice, objectEventsResource, objectsResource, ordersResource],
    notificationRoutingSaga,
  );
  for (const action of stored) store.dispatch(action);
  for (const each of notifications)
    store.dispatch(receivePushNotification(generalizeNotification(each)));
  await jest.advanceTimersByTimeAsync(1000);
  store.dispatch(controlFlagsResource.receive({ controlFlags }));
  store.dispatch(routeNameChanged('map/main'));
  await jest.advanceTimersByTimeAsync(1000);
  return targets;
}

test.each<[string, ReceivedNotification[], unknown[]]>([
  ['an order', [ORDER], [ORDER_DETAILS]],
  [
    'a text, once the fleet has loaded',
    [create('TEXT_MESSAGE', { 'rovanta.objectId': 'o1' })],
    [['messages/details', { notificationId: 'n1', objectId: 'o1' }]],
  ],
  [
    'a status message',
    [create('STATUS_MESSAGE', { 'rovanta.eventId': 'e1' })],
    [['notifications/details', { eventId: 'e1' }]],
  ],
  ['a deleted order', [create('ORDER_STATUS', { 'rovanta.orderId': 'r2' })], ['orders']],
  ['an unknown vehicle', [create('TEXT_MESSAGE', { 'rovanta.objectId': 'o2' })], ['messages']],
  [
    'a path as the id',
    [create('TPMS_EVENT', { 'rovanta.eventId': '../orders/r1' })],
    ['notifications'],
  ],
  ['no record id', [create('AREA_FENCING', { 'rovanta.eventId': 7 })], ['notifications']],
  ['an unknown topic', [create('constructor')], []],
  ['no notification id', [create('ORDER_STATUS', { 'google.message_id': '' })], []],
  ['no data', [{ foreground: false }], []],
  ['one that arrives in front', [{ ...ORDER, foreground: true }], []],
  ['one that was only delivered', [{ ...ORDER, userInteraction: false }], []],
  ['a tap and an arrival', [ORDER, { ...create('TPMS_EVENT'), foreground: true }], [ORDER_DETAILS]],
  ['two taps', [create('TPMS_EVENT'), ORDER], [ORDER_DETAILS]],
])('routes %s', async (_, notifications, targets) => {
  expect(await coldStart(notifications)).toEqual(targets);
});

test('opens nothing in a module that the user may not see', async () => {
  expect(await coldStart([ORDER], { controlFlags: ['messages'] })).toEqual([]);
});

test('without a response, a known record opens at once, and an unknown one soon', async () => {
  const stored = [receiveOrder('r1', { executionDateTime: '', isExecutionTimeSet: false })];
  expect(await coldStart([ORDER], { isSilent: true, stored })).toEqual([ORDER_DETAILS]);
  const targets = await coldStart([ORDER], { isSilent: true });
  expect(targets).toEqual([]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(targets).toEqual([ORDER_DETAILS]);
});
