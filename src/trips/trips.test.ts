import { controlFlagsResource } from '@/account/state/controlFlags';
import { settingsResource } from '@/account/state/settings';
import { getToday, getYesterday } from '@/intl/model/intervals';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { objectsResource } from '@/objects/state/objects';
import {
  changeObjectsModuleSelectedTabId,
  objectsModuleSlice,
} from '@/objects/state/objectsModule';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import type { TripRecord } from '@/vocabulary/trips';
import { currentTraceSaga } from './effects/currentTrace';
import { getBusinessMileage } from './model/trips';
import { isRequestedTrip } from './model/tripsRequest';
import {
  createSelectCurrentTraceAsTrip,
  createSelectCurrentTracePositions,
  currentTraceSlice,
  requestCurrentTrace,
} from './state/currentTrace';
import { traceResource } from './state/tracks';
import {
  changeTripsSmartFilterFilters,
  changeTripsSmartFilterSelectedInterval,
  tripSmartFilterSlice,
} from './state/tripSmartFilter';
import { tripsResource } from './state/trips';
import {
  createSelectDriveStatus,
  createSelectTripsList,
  createSelectTripsRequest,
} from './state/tripsList';

const WEEK = 'endTime-interval=2024-03-01T23:00:00Z/2024-03-09T22:59:59Z';
const SINCE_LAST_TRIP =
  'tracks?objectId=42&gpsTime-interval=2024-03-08T17:00:00Z/2024-03-09T22:59:59Z';

const trip = (tripId: string, endTime: string, tripMode: TripRecord['tripMode'] = 'BUSINESS') => ({
  endTime,
  objectId: '42',
  tripId,
  tripMode,
});
const BUSINESS = trip('t1', '2024-03-07T09:00:00Z');
const PRIVATE = trip('t2', '2024-03-08T17:00:00Z', 'PRIVATE');

const DRIVE = [0, 1, 2, 3].map((step) => {
  const time = `2024-03-09T10:0${step}:00Z`;
  return { gpsTime: time, position: { latitude: step / 100, longitude: 0 }, receiveTime: time };
});

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
let store: ReturnType<typeof createFeatureStore>;

const settle = () => jest.advanceTimersByTimeAsync(100);
const respond = (...bodies: unknown[]) => {
  for (const body of bodies) {
    service.mockResolvedValueOnce(createResponse({ body, headers: { etag: 'v1' } }));
  }
};
const getCalls = () => service.mock.calls.map(([url]) => url.split('/api/')[1]);
const getRequest = (objectId = '42') => createSelectTripsRequest(objectId)(store.getState());
const getListed = (objectId = '42') =>
  createSelectTripsList(objectId)(store.getState()).map(({ tripId }) => tripId);

async function load(...bodies: unknown[]) {
  respond(...bodies);
  store.dispatch(tripsResource.request(getRequest()));
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-03-09T11:00:00Z') });
  service.mockReset();
  global.fetch = service as unknown as typeof fetch;
  store = createFeatureStore(
    [
      controlFlagsResource,
      currentTraceSlice,
      navigationSlice,
      objectsModuleSlice,
      objectsResource,
      settingsResource,
      tripSmartFilterSlice,
      tripsResource,
    ],
    currentTraceSaga,
  );
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['trips', 'viewTripRelatedData'] }));
  store.dispatch(settingsResource.receive([]));
  store.dispatch(moduleNameChanged('objects'));
});

test('the drive in progress heads the list, and stays while the trips reload', async () => {
  await load([BUSINESS, PRIVATE], DRIVE);
  expect(getCalls()).toEqual([`trips?objectId=42&${WEEK}`, SINCE_LAST_TRIP]);
  expect(getListed()).toEqual(['CURRENT_TRACE', 't2', 't1']);

  respond([BUSINESS, PRIVATE]);
  service.mockReturnValueOnce(new Promise(() => {}));
  store.dispatch(tripsResource.schedule());
  await settle();
  expect(getCalls().slice(2)).toEqual(getCalls().slice(0, 2));
  // After a 304 the drive would not be updated.
  expect(new Headers(service.mock.calls[2]?.[1].headers).has('If-None-Match')).toBe(false);
  expect(getListed()).toEqual(['CURRENT_TRACE', 't2', 't1']);

  // Alone, it would look like all the trips of another period.
  store.dispatch(changeTripsSmartFilterSelectedInterval(getToday()));
  expect(getListed()).toEqual([]);
});

test('the drive starts after the last trip, even if the modes hide that trip', async () => {
  store.dispatch(changeTripsSmartFilterFilters('tripTypeCommute'));
  store.dispatch(changeTripsSmartFilterFilters('tripTypeBusiness'));
  await load([BUSINESS], [BUSINESS, PRIVATE], []);
  expect(getCalls()).toEqual([
    `trips?objectId=42&${WEEK}&tripMode=BUSINESS&tripMode=COMMUTE`,
    `trips?objectId=42&${WEEK}`,
    SINCE_LAST_TRIP,
  ]);
  expect(getListed()).toEqual(['t1']);
});

test('the drive starts after the last trip, even if that ended before the period', async () => {
  store.dispatch(changeTripsSmartFilterSelectedInterval(getToday()));
  await load([], [BUSINESS, PRIVATE], DRIVE);
  expect(getCalls().slice(1)).toEqual([`trips?objectId=42&${WEEK}`, SINCE_LAST_TRIP]);
  expect(getListed()).toEqual(['CURRENT_TRACE']);

  service.mockReturnValueOnce(new Promise(() => {}));
  store.dispatch(tripsResource.request(getRequest()));
  await settle();
  expect(getListed()).toEqual(['CURRENT_TRACE']);
});

test('without the last trip, no track is taken for the drive', async () => {
  service.mockResolvedValueOnce(createResponse({ status: 500 }));
  store.dispatch(requestCurrentTrace('42'));
  await settle();
  expect(getCalls()).toEqual([`trips?objectId=42&${WEEK}`]);
});

test('without the permission to view trips, no track is taken for the drive', async () => {
  store.dispatch(controlFlagsResource.receive({ controlFlags: [] }));
  store.dispatch(requestCurrentTrace('42'));
  await settle();
  expect(getCalls()).toEqual([]);
});

test('only business trips count towards the mileage', () => {
  const trips = [BUSINESS, PRIVATE].map((each) => ({ ...each, distance: 1000 }));
  expect(getBusinessMileage(trips)).toBe(1000);
});

test('a trip that arrives live replaces the drive in progress', async () => {
  await load([PRIVATE], DRIVE);
  const selectOpened = createSelectCurrentTraceAsTrip('42', DRIVE[1]?.receiveTime);
  expect(selectOpened(store.getState())?.tripId).toBe('CURRENT_TRACE');
  store.dispatch(tripsResource.diff([trip('t3', '2024-03-09T10:03:00Z')]));
  expect(getListed()).toEqual(['t3', 't2']);
  expect(selectOpened(store.getState())?.tripId).toBe('t3');
});

test('a drive that ended unnoticed becomes its own trip, not a later one', async () => {
  const own = { ...trip('t3', '2024-03-09T10:03:00Z'), startTime: DRIVE[0]?.gpsTime };
  const later = { ...trip('t4', '2024-03-09T10:50:00Z'), startTime: '2024-03-09T10:20:00Z' };
  await load([PRIVATE], DRIVE);
  const getOpened = () =>
    createSelectCurrentTraceAsTrip('42', DRIVE[1]?.receiveTime)(store.getState())?.tripId;
  expect(getOpened()).toBe('CURRENT_TRACE');

  // The filter may hide the drive's own trip.
  store.dispatch(changeTripsSmartFilterFilters('tripTypeBusiness'));
  respond([later]);
  service.mockResolvedValueOnce(createResponse({ status: 500 }));
  store.dispatch(tripsResource.request(getRequest()));
  await settle();
  expect(getOpened()).toBeUndefined();
  store.dispatch(tripsResource.diff([own]));
  expect(getOpened()).toBe('t3');

  await load([later], [PRIVATE, { ...own, tripMode: 'PRIVATE' }, later], []);
  expect(getOpened()).toBe('t3');
});

test('an empty list is final at once, except for a vehicle whose track is still to come', async () => {
  const getStatus = () => createSelectDriveStatus('42')(store.getState());
  const setMoving = (isMoving: boolean) =>
    store.dispatch(
      objectsResource.receive([
        {
          controlFlags: ['viewObject', 'viewTrack'],
          ignitionOn: true,
          objectId: '42',
          standStill: !isMoving,
          standstillMsgTime: '2024-03-09T09:59:00Z',
        },
      ]),
    );
  setMoving(true);
  service.mockReturnValue(new Promise(() => {}));
  await load([]);
  expect(getStatus()).toBe('loading');
  setMoving(false);
  expect(getStatus()).toBe('loaded');
  setMoving(true);
  store.dispatch(requestCurrentTrace('43'));
  expect(getStatus()).toBe('failed');

  service.mockResolvedValue(createResponse({ status: 403 }));
  await load([]);
  expect(getStatus()).toBe('failed');
  await load([], []);
  expect(getStatus()).toBe('loaded');
  service.mockReturnValue(new Promise(() => {}));
  await load([]);
  expect(getStatus()).toBe('loaded');
});

test('a past period has no drive in progress and is not polled', async () => {
  const isPolled = () => tripsResource.poll?.when?.(store.getState());
  await load([PRIVATE], DRIVE);
  expect(isPolled()).toBe(false);
  store.dispatch(changeObjectsModuleSelectedTabId('trips'));
  expect(isPolled()).toBe(true);

  store.dispatch(changeTripsSmartFilterSelectedInterval(getYesterday()));
  await load([PRIVATE]);
  expect(getCalls()).toHaveLength(3);
  expect(getListed()).toEqual(['t2']);
  expect(isPolled()).toBe(false);
});

test("another vehicle never shows this one's trips or drive", async () => {
  await load([PRIVATE], DRIVE);
  service.mockResolvedValueOnce(createResponse({ status: 500 }));
  store.dispatch(tripsResource.request(getRequest('43')));
  await settle();
  const state = store.getState();
  expect(getListed('43')).toEqual([]);
  expect(createSelectCurrentTracePositions('42')(state)).toHaveLength(3);
  expect(createSelectCurrentTracePositions('43')(state)).toEqual([]);
});

test('hidden tracking data is neither shown nor requested', async () => {
  await load([PRIVATE], DRIVE);
  store.dispatch(settingsResource.receive([{ name: 'TrackingDataHidden', values: ['1'] }]));
  expect(createSelectCurrentTraceAsTrip('42')(store.getState())).toBeUndefined();
  await load([PRIVATE]);
  expect(getCalls()).toHaveLength(3);
});

test.each([
  [{}, true],
  [{ objectId: '43' }, false],
  [{ tripMode: 'PRIVATE' }, false],
  [{ endTime: '2024-03-01T22:59:00Z' }, false],
  [{ endTime: '2024-03-09T23:00:00Z' }, false],
] as const)('a live business trip changed by %j enters the list: %s', (change, isAccepted) => {
  store.dispatch(changeTripsSmartFilterFilters('tripTypeBusiness'));
  expect(isRequestedTrip({ ...BUSINESS, ...change }, getRequest())).toBe(isAccepted);
});

test.each([
  [14_999, 14_999],
  [15_000, 0],
])('of a trace of %i points, %i are cached', (length, cached) => {
  const slice = traceResource.reducer(undefined, traceResource.receive(Array(length).fill({})));
  expect(traceResource.cache?.toStored?.(slice)).toHaveProperty('data.length', cached);
});
