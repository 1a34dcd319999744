import { controlFlagsResource } from '@/account/state/controlFlags';
import { batchActions } from '@/core/batch';
import { selectToast } from '@/core/state/toast';
import { getLast7DaysAndTomorrow } from '@/intl/model/intervals';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { getOrdersRequest } from '../model/ordersRequest';
import {
  changeOrder,
  createSelectOrderByOrderId,
  createSelectOrderLoadStatus,
  ordersResource,
  refreshOrderByOrderId,
  refreshOrders,
  requestOrders,
  requestOrdersByOrderIds,
  selectOrdersIsTruncated,
  sendOrder,
} from '../state/orders';
import { ordersSaga } from './orders';

const createOrder = (orderId: string, currentState = 'UNSENT') => ({
  currentState,
  executionDateTime: '2026-12-17T10:00:00+01:00',
  isExecutionTimeSet: true,
  orderId,
});

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
let store: ReturnType<typeof createFeatureStore>;

const settle = () => jest.advanceTimersByTimeAsync(1000);
const respond = (body: unknown, status = 200) =>
  service.mockResolvedValueOnce(createResponse({ body, status }));
const getRequests = () =>
  service.mock.calls.map(([url, { method }]) => `${method} ${url.split('/api/')[1]}`);
const getState = (id: string) => createSelectOrderByOrderId(id)(store.getState())?.currentState;
const getToast = () => selectToast(store.getState()).textKey;

async function loadList(orders: readonly object[]) {
  respond(orders);
  store.dispatch(requestOrders(getOrdersRequest(getLast7DaysAndTomorrow(), 'v1')));
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00') });
  service.mockReset();
  Object.assign(global, { fetch: service });
  store = createFeatureStore([controlFlagsResource, ordersResource], ordersSaga);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['orders', 'viewOrder'] }));
});

test('a bare refresh repeats the list request, and a full response counts as truncated', async () => {
  await loadList(Array.from({ length: 1000 }, (_, index) => createOrder(`o${index}`)));
  expect(selectOrdersIsTruncated(store.getState())).toBe(true);
  respond([]);
  store.dispatch(refreshOrders());
  await settle();
  const request =
    'GET orders?executionTime-interval=2026-12-08T23:00:00Z/2026-12-18T22:59:59Z&limit=1000&objectId=v1';
  expect(getRequests()).toEqual([request, request]);
  expect(selectOrdersIsTruncated(store.getState())).toBe(false);
});

test('an open order outlives a list without it and still follows live changes', async () => {
  respond(createOrder('../a'));
  store.dispatch(refreshOrderByOrderId('../a'));
  await settle();
  expect(getRequests()).toEqual(['GET orders/..%2Fa']);
  await loadList([]);
  expect(getState('../a')).toBe('UNSENT');
  store.dispatch(ordersResource.patch({ '../a': { currentState: 'READ' } }));
  expect(getState('../a')).toBe('READ');
  store.dispatch(ordersResource.patch({ '../a': null }));
  expect(createSelectOrderLoadStatus('../a')(store.getState())).toBe('gone');
});

test('each unknown order is fetched once, four at a time', async () => {
  await loadList([createOrder('listed')]);
  service.mockClear();
  service.mockImplementation(async (url) => {
    await new Promise((resolve) => setTimeout(resolve, 600));
    const orderId = url.split('/').at(-1) ?? '';
    return createResponse({ body: createOrder(orderId), status: orderId === 'e' ? 404 : 200 });
  });
  const request = requestOrdersByOrderIds(['listed', 'a', 'a', 'b', 'c', 'd', 'e']);
  store.dispatch(request);
  store.dispatch(request);
  await jest.advanceTimersByTimeAsync(100);
  expect(service).toHaveBeenCalledTimes(4);
  await jest.advanceTimersByTimeAsync(2000);
  store.dispatch(ordersResource.receive([]));
  store.dispatch(request);
  await settle();
  expect(getRequests()).toEqual([...'abcde'].map((id) => `GET orders/${id}`));
  expect(getState('listed')).toBe('UNSENT');
});

test('a live patch adds no partial order, but fetches one that may have moved into the list', async () => {
  respond(createOrder('read'));
  store.dispatch(refreshOrderByOrderId('read'));
  await settle();
  await loadList([createOrder('listed')]);
  service.mockClear();
  respond(createOrder('moved'));
  respond(createOrder('read', 'SENT'));
  const move = { objectId: 'v1' };
  const orders = { listed: move, moved: move, other: { currentState: 'READ' }, read: move };
  store.dispatch(batchActions([ordersResource.patch(orders)]));
  await settle();
  expect(getRequests()).toEqual(['GET orders/moved', 'GET orders/read']);
  const listed = Object.keys(ordersResource.selectData(store.getState()));
  expect(listed).toEqual(['listed', 'moved', 'read']);
});

test('writes to different orders run side by side, and a double tap sends once', async () => {
  await loadList([createOrder('a'), createOrder('b', 'SENT'), createOrder('c'), createOrder('d')]);
  service.mockClear();
  respond(createOrder('a', 'SENT'));
  respond(createOrder('b', 'CANCELLED'));
  respond(undefined, 204);
  respond({}, 404);
  const actions = [
    sendOrder('a'),
    sendOrder('a'),
    changeOrder('b', 'cancel'),
    ...['c', 'd'].map((id) => changeOrder(id, 'delete')),
  ];
  for (const action of actions) store.dispatch(action);
  await settle();
  expect(getRequests()).toEqual([
    'POST orders/a/send?timeZoneOffSet=60',
    'POST orders/b/cancel',
    'DELETE orders/c',
    'DELETE orders/d',
  ]);
  expect([...'abcd'].map(getState)).toEqual(['SENT', 'CANCELLED', undefined, undefined]);
  expect(getToast()).toBe('');
});

test.each([
  [sendOrder('a'), 'UNSENT', 'cvl_an_error_occurred'],
  [sendOrder('a'), 'RECEIVED', ''],
  [changeOrder('a', 'cancel'), 'READ', 'cvl_an_error_occurred'],
  [changeOrder('a', 'cancel'), 'DISCARDED', 'cvl_an_error_occurred'],
  [changeOrder('a', 'cancel'), 'CANCELLED', ''],
  [changeOrder('a', 'delete'), 'UNSENT', 'cvl_an_error_occurred'],
  [changeOrder('a', 'delete'), undefined, ''],
])('after %j lost its response, an order found %s toasts "%s"', async (action, state, toast) => {
  service.mockRejectedValueOnce(new TypeError('Network request failed'));
  respond(createOrder('a', state), state ? 200 : 404);
  store.dispatch(action);
  await settle();
  expect(getRequests().slice(1)).toEqual(['GET orders/a']);
  expect([getState('a'), getToast()]).toEqual([state, toast]);
});
