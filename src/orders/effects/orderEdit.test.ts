import { controlFlagsResource } from '@/account/state/controlFlags';
import { addressesResource } from '@/addresses/state/addresses';
import { selectToast } from '@/core/state/toast';
import { locationsSlice } from '@/map/state/locations';
import { pointOnMapSlice } from '@/map/state/pointOnMap';
import type { ScreenProps } from '@/navigation/model/params';
import { objectsResource } from '@/objects/state/objects';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import type { Order } from '@/vocabulary/orders';
import type { OrderEditModel } from '../model/orderEditModel';
import {
  changeOrderFields,
  orderEditSlice,
  saveAndSendEditOrder,
  saveEditOrder,
  selectOrderDraft,
  startOrderEdit,
} from '../state/orderEdit';
import { createSelectOrderByOrderId, ordersResource, receiveOrder } from '../state/orders';
import { orderEditSaga } from './orderEdit';

const position = { latitude: 52.1, longitude: 5.3 };
const CREATED: Order = {
  currentState: 'UNSENT',
  destinationAddress: { addressId: 'a1', position },
  executionDateTime: '2026-12-16T23:00:00Z',
  isExecutionTimeSet: false,
  lastModifiedTime: '2026-12-17T11:00:00Z',
  number: '77',
  objectId: 'v1',
  orderId: 'r1',
  orderType: 'SERVICE_ORDER',
};
const NEIGHBOUR = { addressId: 'a2', position };
const SEARCH =
  'GET orders?executionTime-interval=2026-12-15T23:00:00Z/2026-12-17T22:59:59Z&limit=1000&objectId=v1';

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
let store: ReturnType<typeof createFeatureStore>;

const respond = (body: unknown, status = 200) =>
  service.mockResolvedValueOnce(createResponse({ body, status }));
const loseResponse = () => service.mockRejectedValueOnce(new TypeError('Network request failed'));
const getRequests = () =>
  service.mock.calls.map(([url, { method }]) => `${method} ${url.split('/api/')[1]}`);
const getBody = () => JSON.parse(String(service.mock.calls[0]?.[1].body));
const getToast = () => selectToast(store.getState()).textKey;
const getDraft = (host = 'orders') => selectOrderDraft(store.getState(), host);

const open = (params: ScreenProps<'orderEdit'>, formId = 'first', host = 'orders') =>
  store.dispatch(startOrderEdit({ formId, host }, params));
const change = (fields: Partial<OrderEditModel>) =>
  store.dispatch(changeOrderFields({ formId: 'first', host: 'orders' }, fields));

async function save(create: typeof saveAndSendEditOrder = saveEditOrder) {
  store.dispatch(create('orders'));
  await jest.advanceTimersByTimeAsync(10_000);
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00') });
  service.mockReset();
  Object.assign(global, { fetch: service });
  store = createFeatureStore(
    [
      addressesResource,
      controlFlagsResource,
      locationsSlice,
      objectsResource,
      orderEditSlice,
      ordersResource,
      pointOnMapSlice,
    ],
    orderEditSaga,
  );
  store.dispatch(addressesResource.receive([{ addressId: 'a1', position }]));
  open({ addressId: 'a1', objectId: 'v1' });
});

test('editing after an abandoned new order updates, and leaves other tabs alone', async () => {
  change({ description: 'Abandoned' });
  open({ objectId: 'v2' }, 'other', 'map');
  store.dispatch(receiveOrder('r1', CREATED));
  open({ orderId: 'r1' }, 'second');
  expect(getDraft()?.model.description).toBe('');
  const saved = { ...CREATED, number: '78' };
  respond(saved);
  await save();
  expect(getRequests()).toEqual(['PUT orders/r1']);
  expect(createSelectOrderByOrderId('r1')(store.getState())).toEqual(saved);
  expect(getDraft('map')?.model).toMatchObject({ objectId: 'v2', orderId: '' });
});

test('a save that ends late does not touch the next form', async () => {
  respond(CREATED);
  const saving = save();
  open({}, 'second');
  await saving;
  expect(getRequests()).toEqual(['POST orders']);
  expect(getDraft()?.savedOrder).toBeUndefined();
});

test('errors appear on sending and go when their field is corrected', async () => {
  change({ executionTime: '9', objectId: '' });
  expect(getDraft()?.invalidFields).toEqual([]);
  await save(saveAndSendEditOrder);
  change({ description: 'Unrelated' });
  expect(getDraft()?.invalidFields).toEqual(['objectId', 'executionTime']);
  change({ objectId: 'v1' });
  expect(getDraft()?.invalidFields).toEqual(['executionTime']);
  change({ isExecutionTimeSet: false });
  expect(getDraft()).toMatchObject({ invalidFields: [], model: { executionTime: '' } });
  expect(service).not.toHaveBeenCalled();
});

test('an order is not sent to a vehicle that is gone, but can be saved', async () => {
  store.dispatch(objectsResource.receive([{ objectId: 'v2' }], null, null, ''));
  await save(saveAndSendEditOrder);
  expect(getDraft()?.invalidFields).toEqual(['objectId']);
  respond(CREATED);
  await save();
  expect(getRequests()).toEqual(['POST orders']);
});

test('an address that was corrected after it was chosen is saved, and confirmed, as it is now', async () => {
  const destinationAddress = { addressId: 'a1', position: { latitude: 52.2, longitude: 5.3 } };
  store.dispatch(addressesResource.receive([destinationAddress]));
  loseResponse();
  respond([{ ...CREATED, destinationAddress }]);
  await save();
  expect(getBody()).toMatchObject({ destinationAddress });
  expect(getDraft()?.savedOrder).toMatchObject({ orderId: 'r1' });
});

test('an order that a colleague has sent to another vehicle meanwhile stays there', async () => {
  store.dispatch(receiveOrder('r1', CREATED));
  open({ orderId: 'r1' });
  change({ description: 'New', objectId: 'v3' });
  store.dispatch(ordersResource.patch({ r1: { currentState: 'SENT', objectId: 'v2' } }));
  expect(getDraft()?.model.objectId).toBe('v2');
  respond(CREATED);
  await save();
  expect(getBody()).toMatchObject({ description: 'New', objectId: 'v2' });
});

test('saving an order that has been deleted meanwhile says so and keeps the form', async () => {
  store.dispatch(receiveOrder('r1', CREATED));
  open({ orderId: 'r1' });
  respond({}, 404);
  await save();
  expect(getToast()).toBe('app_order_gone');
  expect(createSelectOrderByOrderId('r1')(store.getState())).toBeUndefined();
  expect(getDraft()).toMatchObject({ isChanged: true, isSaving: false });
});

test('a refused save keeps the form; a refused send still leads to the saved order', async () => {
  respond({}, 400);
  await save();
  expect(getToast()).toBe('app_order_save_failed');
  expect(getDraft()).toMatchObject({ isChanged: true, isSaving: false });

  respond(CREATED);
  respond({}, 400);
  respond(CREATED);
  await save(saveAndSendEditOrder);
  expect(getRequests().slice(1, 3)).toEqual([
    'POST orders',
    'POST orders/r1/send?timeZoneOffSet=60',
  ]);
  expect(getToast()).toBe('cvl_an_error_occurred');
  expect(getDraft()?.savedOrder).toEqual(CREATED);
});

test.each<[string, Partial<Order>, boolean]>([
  ['counts as saved if the order has the new text', {}, true],
  ['is unconfirmed if it has the old one', { description: '' }, false],
  ['is unconfirmed if it has another address', { destinationAddress: NEIGHBOUR }, false],
])('an update whose response is lost %s', async (_, stored, isSaved) => {
  store.dispatch(receiveOrder('r1', CREATED));
  open({ orderId: 'r1' });
  change({ description: 'New' });
  loseResponse();
  respond({ ...CREATED, description: 'New', ...stored });
  await save();
  expect(getRequests()).toEqual(['PUT orders/r1', 'GET orders/r1']);
  expect(getToast()).toBe(isSaved ? '' : 'app_order_save_unconfirmed');
  expect(Boolean(getDraft()?.savedOrder)).toBe(isSaved);
});

describe('a create whose response is lost', () => {
  test('succeeds if the order turns up, and is not confused by its lookalikes', async () => {
    const known = { ...CREATED, orderId: 'known' };
    store.dispatch(receiveOrder('known', known));
    loseResponse();
    respond([
      known,
      { ...CREATED, lastModifiedTime: '2026-12-17T09:00:00Z', orderId: 'old' },
      { ...CREATED, objectId: 'v2', orderId: 'other' },
      CREATED,
    ]);
    await save();
    expect(getRequests()).toEqual(['POST orders', SEARCH]);
    expect(getDraft()?.savedOrder).toEqual(CREATED);
    expect(getToast()).toBe('');
  });

  test('succeeds if the service has recognised the place as an address', async () => {
    change({ destinationAddress: { position } });
    loseResponse();
    respond([CREATED]);
    await save();
    expect(getDraft()?.savedOrder).toEqual(CREATED);
  });

  test('succeeds on a device whose clock is fast if the user has numbered the order', async () => {
    change({ number: '77' });
    loseResponse();
    respond([{ ...CREATED, lastModifiedTime: '2026-12-17T10:57:00Z' }]);
    await save();
    expect(getDraft()?.savedOrder).toMatchObject({ orderId: 'r1' });
  });

  test.each([
    ['updates the order if it exists', [CREATED], 'PUT orders/r1'],
    ['creates it if it does not', [], 'POST orders'],
  ])('is reported, and the next save %s', async (_, found, request) => {
    loseResponse();
    respond({}, 403);
    await save();
    expect(getToast()).toBe('app_order_save_unconfirmed');

    service.mockClear();
    change({ description: 'Added since' });
    respond(found);
    respond(CREATED);
    await save();
    expect(getRequests()).toEqual([SEARCH, request]);
    expect(getDraft()?.savedOrder).toEqual(CREATED);
  });
});
