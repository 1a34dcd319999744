import { controlFlagsResource } from '@/account/state/controlFlags';
import { getRequestKey } from '@/core/resource/actions';
import { configureI18n } from '@/intl/model/dictionary';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { objectsResource } from '@/objects/state/objects';
import { createFeatureStore } from '@/testing/testFeature';
import type { Order, OrderStates } from '@/vocabulary/orders';
import type { OrderStatusFilters } from '../model/filterOrders';
import {
  changeOrderSmartFilterFilters,
  changeOrderSmartFilterSearchTerm,
  changeOrderSmartFilterSelectedInterval,
  changeOrderSmartFilterSelectedObjectIds,
  orderSmartFilterSlice,
} from './orderSmartFilter';
import { ordersResource } from './orders';
import { createOrdersListSelectors } from './ordersList';

const createOrder = (
  orderId: string,
  currentState: OrderStates,
  time: string,
  fields?: Partial<Order>,
): Order => ({
  currentState,
  executionDateTime: `2026-12-${time}`,
  isExecutionTimeSet: true,
  number: orderId,
  objectId: 'a',
  orderId,
  ...fields,
});

const ORDERS = [
  createOrder('done', 'COMPLETED', '10T00:00:00'),
  createOrder('early', 'ACCEPTED', '17T10:00:00', { estimatedTimeOfArrival: '2026-12-17T09:00' }),
  createOrder('punctual', 'PICKUP_STARTED', '17T09:00:00', {
    estimatedTimeOfArrival: '2026-12-17T09:00',
  }),
  createOrder('paused', 'SUSPENDED', '17T23:00:00', { estimatedTimeOfArrival: '2026-12-18T09:00' }),
  createOrder('allDay', 'UNSENT', '17T00:00:00+09:00', { isExecutionTimeSet: false }),
  createOrder('free', 'SENT', '18T08:00:00', {
    lastModifiedTime: '2026-12-17T11:01:00',
    objectId: null,
  }),
  createOrder('refused', 'REJECTED', '16T08:00:00', { objectId: 'b' }),
  createOrder('old', 'COMPLETED', '09T23:59:58'),
];

let store: ReturnType<typeof createFeatureStore>;

/** Stores the orders as the response to this list's request, and returns the ids that it shows. */
function list(objectId?: string) {
  const { selectOrders, selectRequest } = createOrdersListSelectors(objectId);
  const key = getRequestKey(selectRequest(store.getState()));
  store.dispatch(ordersResource.receive(ORDERS, null, null, key));
  return selectOrders(store.getState()).map(({ orderId }) => orderId);
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00') });
  configureI18n({
    locale: 'en-GB',
    translations: { 'en-GB': { mdx_minutes_ago: '{$minutes}min' } },
  });
  store = createFeatureStore([
    controlFlagsResource,
    navigationSlice,
    objectsResource,
    orderSmartFilterSlice,
    ordersResource,
  ]);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['orders', 'viewOrder'] }));
  store.dispatch(objectsResource.receive([{ name: 'Quartz', objectId: 'b' }]));
  store.dispatch(moduleNameChanged('orders'));
});

test("lists the period's orders latest first, and a vehicle's by state", () => {
  expect(list()).toEqual(['free', 'allDay', 'paused', 'early', 'punctual', 'refused', 'done']);
  expect(list('a')).toEqual(['punctual', 'paused', 'early', 'done']);
});

test.each<[(keyof OrderStatusFilters)[], string[]]>([
  [['orderStatusInProcess'], ['paused', 'punctual']],
  [['orderStatusOnTime'], ['punctual']],
  [
    ['orderStatusDelayed', 'orderStatusFinished'],
    ['early', 'done'],
  ],
  [['orderStatusCancelled'], ['refused']],
  [['orderStatusNotYetAssigned'], ['free']],
  [['orderStatusNotYetSent'], ['free', 'allDay']],
  [['orderStatusNotYetStarted'], ['free', 'allDay', 'early']],
])('%j lists %j', (filters, expected) => {
  for (const filter of filters) store.dispatch(changeOrderSmartFilterFilters(filter));
  expect(list()).toEqual(expected);
});

test('selecting vehicles keeps unassigned orders, and a search spans order and vehicle', () => {
  store.dispatch(changeOrderSmartFilterSelectedObjectIds('b'));
  expect(list()).toEqual(['free', 'refused']);
  store.dispatch(changeOrderSmartFilterSearchTerm('QUARTZ refus'));
  expect(list()).toEqual(['refused']);
});

test('the search follows the age that a row shows', () => {
  for (const age of ['59min', '60min', '11:01']) {
    store.dispatch(changeOrderSmartFilterSearchTerm(age));
    expect(list()).toEqual(['free']);
    jest.setSystemTime(Date.now() + 60_000);
  }
});

test('a half-chosen period is a single day, which includes its whole-day orders', () => {
  store.dispatch(changeOrderSmartFilterSelectedInterval({ start: '2026-12-16T23:00:00.000Z' }));
  expect(list()).toEqual(['allDay', 'paused', 'early', 'punctual']);
});

test("a list shows neither another vehicle's response nor yesterday's default period", () => {
  const { selectOrders, selectStatus } = createOrdersListSelectors();
  list('a');
  expect(selectOrders(store.getState())).toEqual([]);
  list();
  expect(selectStatus(store.getState())).toBe('loaded');
  jest.setSystemTime(new Date('2026-12-18T00:01:00'));
  store.dispatch(changeOrderSmartFilterSearchTerm('x'));
  expect(selectStatus(store.getState())).toBe('loading');
});
