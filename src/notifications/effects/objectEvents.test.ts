/*
 * Runs the object events saga against a real feature store and a mocked `fetch`, then checks the
 * result through selectors, the toast and the recorded requests. A test queues the server's
 * answers, dispatches actions and lets fake time pass until the sagas have finished. Answers
 * queued with `respond` are used up in the order of the requests, so their sequence in a test
 * mirrors the expected traffic. The store and the mock are set up anew before each test.
 */
import { selectToast } from '@/core/state/toast';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import {
  changeObjectEvent,
  changeObjectEvents,
  createSelectIsChangingObjectEvents,
  createSelectIsObjectEventBusy,
  createSelectIsObjectEventGone,
  createSelectObjectEventByEventId,
  keepObjectEvent,
  objectEventsResource,
  requestObjectEventByEventId,
  requestObjectEvents,
  selectObjectEventsData,
  selectObjectEventsIsTruncated,
} from '../state/objectEvents';
import { objectEventsCountResource, selectObjectEventsCountData } from '../state/objectEventsCount';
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

/**
 * The async variant also lets pending promises resolve between timers, which the sagas need to get
 * from a response to the store.
 */
const settle = (time = 1000) => jest.advanceTimersByTimeAsync(time);
/**
 * Serves a single request. Calling it twice in a row answers the next two requests in that order.
 */
const respond = (body: unknown) => service.mockResolvedValueOnce(createResponse({ body }));
const getEvent = () => createSelectObjectEventByEventId('77')(store.getState());
const getMessage = () => selectToast(store.getState()).textKey;

beforeEach(() => {
  jest.useFakeTimers();
  // Also drops answers that an earlier test queued but did not use; they would otherwise reach the
  // wrong request.
  service.mockReset();
  global.fetch = service as unknown as typeof fetch;
  store = createFeatureStore([objectEventsResource], objectEventsSaga);
});

test('an open event survives a list without it, and reflects later changes', async () => {
  respond(event);
  store.dispatch(requestObjectEventByEventId('77'));
  await settle();
  respond({ ...event, acknowledged: true });
  store.dispatch(changeObjectEvent('77', 'acknowledge'));
  expect(createSelectIsObjectEventBusy('77')(store.getState())).toBe(true);
  await settle();
  expect(createSelectIsObjectEventBusy('77')(store.getState())).toBe(false);
  respond([]);
  store.dispatch(requestObjectEvents());
  await settle();
  // Both patches bypass the server. The first changes the event and the second takes it out of the
  // list, yet the opened copy must show the first change and outlive the second.
  store.dispatch(objectEventsResource.patch({ 77: { resolved: true } }));
  store.dispatch(objectEventsResource.patch({ 77: null }));
  expect(getEvent()).toEqual({ ...event, acknowledged: true, resolved: true });
  // Reduces the calls to method and path, so the server's address does not matter. Three
  // dispatches lead to exactly three requests: the response to the change is enough, without
  // reading the event again.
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

test('an event that has left the list is kept, and refetching it does not list it again', async () => {
  respond([event]);
  store.dispatch(requestObjectEvents());
  await settle();
  // Without this, the empty list that comes next would leave nothing to select for this id.
  store.dispatch(keepObjectEvent('77'));
  respond([]);
  store.dispatch(requestObjectEvents());
  await settle();
  expect(getEvent()).toEqual(event);
  respond({ ...event, resolved: true });
  store.dispatch(requestObjectEventByEventId('77'));
  await settle();
  expect(getEvent()).toMatchObject({ resolved: true });
  // The refetched event is available by its id, but must not slip back into the list, which the
  // server returned empty.
  expect(selectObjectEventsData(store.getState())).toEqual({});
});

test('resolving a truncated list says that there may be more, and loads them', async () => {
  // As many events as the request's limit, which is what makes the list count as truncated.
  const events = Array.from({ length: 1000 }, (_, index) => ({ ...event, eventId: `e${index}` }));
  respond(events);
  store.dispatch(requestObjectEvents());
  await settle();
  expect(selectObjectEventsIsTruncated(store.getState())).toBe(true);
  // Answers the change itself; the answer queued after it serves the refetch of the list, which
  // brings in the event that had been cut off.
  respond(events.map((each) => ({ ...each, resolved: true })));
  respond([event]);
  store.dispatch(changeObjectEvents(events, 'resolve'));
  await settle();
  expect(getMessage()).toBe('app_notifications_more_left');
  expect(selectObjectEventsData(store.getState())).toEqual({ 77: event });
  expect(selectObjectEventsIsTruncated(store.getState())).toBe(false);
});

test('a list that was in flight when an event was changed does not undo the change', async () => {
  let sendFormerList = () => {};
  // Replaced once the request is made, so that the test decides when the outdated list arrives.
  service.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        sendFormerList = () => resolve(createResponse({ body: [event] }));
      }),
  );
  store.dispatch(requestObjectEvents());
  respond({ ...event, acknowledged: true });
  store.dispatch(changeObjectEvent('77', 'acknowledge'));
  // Meant for the reading of the list that follows the change. The older list still says
  // `acknowledged: false` and arrives last, so storing it would undo the change.
  respond([{ ...event, acknowledged: true }]);
  await settle();
  sendFormerList();
  await settle();
  expect(getEvent()).toMatchObject({ acknowledged: true });
});

test('resolving an event refreshes the count of open ones', async () => {
  store = createFeatureStore([objectEventsResource, objectEventsCountResource], objectEventsSaga);
  // Starts the count with one open event, so that the empty result at the end can only come from
  // the change.
  store.dispatch(objectEventsCountResource.receive([event]));
  // Answers by method instead of by order, because both the change and later readings send
  // requests here.
  service.mockImplementation(async (_, { method }) =>
    createResponse({ body: method === 'POST' ? { ...event, resolved: true } : [] }),
  );
  store.dispatch(changeObjectEvent('77', 'resolve'));
  await settle();
  expect(selectObjectEventsCountData(store.getState())).toEqual({});
});

test('only a 404 marks an event as gone', async () => {
  const isGone = () => createSelectIsObjectEventGone('77')(store.getState());
  // Applies to every request from here on, so the outcome does not depend on how often the saga
  // tries.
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
  [
    'many events',
    changeObjectEvents([event], 'resolve'),
    createSelectIsChangingObjectEvents('resolve'),
  ],
  ['one event', changeObjectEvent('77', 'acknowledge'), createSelectIsObjectEventBusy('77')],
])('a failed change of %s shows an error promptly', async (_, action, selectIsBusy) => {
  service.mockResolvedValue(createResponse({ status: 503 }));
  store.dispatch(action);
  expect(selectIsBusy(store.getState())).toBe(true);
  await settle(7000);
  expect(selectIsBusy(store.getState())).toBe(false);
  expect(getMessage()).toBe('cvl_an_error_occurred');
  // Reading again after a failure is fine, but the change itself must not be sent twice.
  expect(service.mock.calls.filter(([, { method }]) => method === 'POST')).toHaveLength(1);
});

test('a failure to acknowledge many events shows an error even if resolving them follows', async () => {
  // Only the first request fails, which is the one to acknowledge. The later success of resolving
  // must not hide its error.
  service.mockResolvedValueOnce(createResponse({ status: 503 }));
  service.mockResolvedValue(createResponse({ body: [{ ...event, resolved: true }] }));
  store.dispatch(changeObjectEvents([event], 'acknowledge'));
  store.dispatch(changeObjectEvents([event], 'resolve'));
  await settle(7000);
  expect(getMessage()).toBe('cvl_an_error_occurred');
});

test('resolving many events waits until they have been acknowledged', async () => {
  store.dispatch(objectEventsResource.receive([event]));
  const acknowledged = createResponse({ body: [{ ...event, acknowledged: true }] });
  // The answer takes 500 ms and still says `resolved: false`. If resolving did not wait for it,
  // this answer would be stored last and turn the event back into an open one.
  service.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(resolve, 500, acknowledged)),
  );
  respond([{ ...event, acknowledged: true, resolved: true }]);
  store.dispatch(changeObjectEvents([event], 'acknowledge'));
  store.dispatch(changeObjectEvents([event], 'resolve'));
  await settle();
  expect(getEvent()).toMatchObject({ resolved: true });
});
