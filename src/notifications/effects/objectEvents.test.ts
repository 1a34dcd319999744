import { selectToast } from '@/core/state/toast';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import {
  acknowledgeObjectEvent,
  createSelectIsObjectEventBusy,
  createSelectIsObjectEventGone,
  createSelectObjectEventByEventId,
  objectEventsResource,
  requestObjectEventByEventId,
  requestObjectEvents,
  resolveObjectEvents,
  selectObjectEventsIsResolvingEvents,
} from '../state/objectEvents';
import { objectEventsSaga } from './objectEvents';

const event = {
  acknowledged: false,
  currentEventLevel: 'ALARM1',
  eventId: '77',
  eventTime: '2026-12-17T10:00:00Z',
  objectId: 'a',
  originalEventLevel: 'ALARM1',
  resolved: false,
} as const;

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
let store: ReturnType<typeof createFeatureStore>;

const settle = (time = 1000) => jest.advanceTimersByTimeAsync(time);
const respond = (body: unknown) => service.mockResolvedValueOnce(createResponse({ body }));
const getEvent = () => createSelectObjectEventByEventId('77')(store.getState());
const getMessage = () => selectToast(store.getState()).textKey;

beforeEach(() => {
  jest.useFakeTimers();
  service.mockReset();
  global.fetch = service as unknown as typeof fetch;
  store = createFeatureStore([objectEventsResource], objectEventsSaga);
});

test('an open event survives a list without it, and reflects later changes', async () => {
  respond(event);
  store.dispatch(requestObjectEventByEventId('77'));
  await settle();
  respond({ ...event, acknowledged: true });
  store.dispatch(acknowledgeObjectEvent('77'));
  expect(createSelectIsObjectEventBusy('77')(store.getState())).toBe(true);
  await settle();
  expect(createSelectIsObjectEventBusy('77')(store.getState())).toBe(false);
  respond([]);
  store.dispatch(requestObjectEvents());
  await settle();
  expect(getEvent()).toMatchObject({ acknowledged: true });
  expect(
    service.mock.calls.map(([url, { method }]) => `${method} ${url.split('/api/')[1]}`),
  ).toEqual([
    'GET objectEvents/77',
    'POST objectEvents/77/acknowledge',
    expect.stringMatching(
      /^GET objectEvents\?orderBy=-eventTime&eventTime-interval=.*&resolved=false&limit=1000$/,
    ),
  ]);
  expect(getMessage()).toBe('');
});

test('a list that was in flight when an event was changed does not undo the change', async () => {
  let sendFormerList = () => {};
  service.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        sendFormerList = () => resolve(createResponse({ body: [event] }));
      }),
  );
  store.dispatch(requestObjectEvents());
  respond({ ...event, acknowledged: true });
  store.dispatch(acknowledgeObjectEvent('77'));
  respond([{ ...event, acknowledged: true }]);
  await settle();
  sendFormerList();
  await settle();
  expect(getEvent()).toMatchObject({ acknowledged: true });
});

test('only a 404 marks an event as gone', async () => {
  const isGone = () => createSelectIsObjectEventGone('77')(store.getState());
  service.mockResolvedValue(createResponse({ status: 403 }));
  store.dispatch(requestObjectEventByEventId('77'));
  await settle();
  expect(isGone()).toBe(false);
  service.mockResolvedValue(createResponse({ status: 404 }));
  store.dispatch(requestObjectEventByEventId('77'));
  await settle();
  expect(isGone()).toBe(true);
});

test.each([
  ['many events', resolveObjectEvents([event]), selectObjectEventsIsResolvingEvents],
  ['one event', acknowledgeObjectEvent('77'), createSelectIsObjectEventBusy('77')],
])('a failed change of %s shows an error promptly', async (_, action, selectIsBusy) => {
  service.mockResolvedValue(createResponse({ status: 503 }));
  store.dispatch(action);
  expect(selectIsBusy(store.getState())).toBe(true);
  await settle(7000);
  expect(selectIsBusy(store.getState())).toBe(false);
  expect(getMessage()).toBe('cvl_an_error_occurred');
  expect(service.mock.calls.filter(([, { method }]) => method === 'POST')).toHaveLength(1);
});
