import { toReducers } from '@/core/defineSlice';
import { createActions } from '@/core/resource/actions';
import type { AnyAction, State } from '@/core/types';
import { getLast7Days } from '@/intl/model/intervals';
import { inModule } from '@/navigation/state/currentModule';
import { navigationSlice } from '@/navigation/state/navigation';
import { objectsResource } from '@/objects/state/objects';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { objectEventsResource, selectObjectEventsFitFilter } from './objectEvents';
import { createSelectObjectEventsList } from './objectEventsList';
import {
  changeObjectEventsSmartFilterFilter,
  changeObjectEventsSmartFilterSearchTerm,
  changeObjectEventsSmartFilterSelectedInterval,
  changeObjectEventsSmartFilterSelectedObjectIds,
  objectEventsSmartFilterSlice,
  selectObjectEventsQuery,
  selectObjectEventsSmartFilterIsInitial,
} from './objectEventsSmartFilter';

const { diff, receive } = createActions({ resourceName: 'objectEvents' });

const createEvent = (eventId: string, time: Date, fields: Partial<ObjectEvent> = {}) => ({
  eventId,
  eventTime: time.toISOString(),
  objectId: 'a',
  originalEventLevel: 'ALARM1',
  resolved: false,
  ...fields,
});

const reducers = {
  navigation: navigationSlice.reducer,
  objectEvents: objectEventsResource.reducer,
  ...toReducers([objectEventsSmartFilterSlice]),
  objects: objectsResource.reducer,
} as unknown as Record<string, (slice: unknown, action: AnyAction) => unknown>;

const reduce = (state: State, ...actions: object[]): State =>
  actions.reduce<State>(
    (current, action) =>
      Object.fromEntries(
        Object.entries(reducers).map(([name, handle]) => [
          name,
          handle(current[name], action as AnyAction),
        ]),
      ),
    state,
  );

const objects = [
  { objectId: 'a', name: 'Van North' },
  { objectId: 'b', name: 'Van South' },
];
const createStart = () =>
  reduce(
    {},
    { type: 'navigation/CHANGE_NAVIGATION_MODULE_NAME', moduleName: 'notifications' },
    { type: 'objects/FETCH_RECEIVE', body: objects },
  );
/** Applies a response to the current query. */
const receiveEvents = (state: State, events: object[]) =>
  reduce(
    state,
    receive(events, null, null, JSON.stringify([null, selectObjectEventsQuery(state)])),
  );
const getIds = (state: State, objectId?: string) =>
  createSelectObjectEventsList(objectId)(state).map(({ eventId }) => eventId);

beforeEach(() => jest.useFakeTimers());

// Daylight saving time starts on 29 March in time zones that observe it.
test.each([
  ['an ordinary night', 17],
  ['the night of a clock change', 29],
])('an app left open over %s requests the new day and lists its alarms', (_, day) => {
  const at = (days: number, hour: number, minute = 0) =>
    new Date(2026, 2, day + days, hour, minute);
  jest.setSystemTime(at(-1, 23, 50));
  const events = [
    createEvent('0', at(-8, 12)),
    createEvent('1', at(-7, 0)),
    createEvent('2', at(-1, 23, 30)),
  ];
  const state = receiveEvents(createStart(), events);
  expect(selectObjectEventsFitFilter(state)).toBe(true);
  expect(getIds(state)).toEqual(['2', '1', '0']);

  jest.setSystemTime(at(0, 0, 10));
  const streamed = reduce(state, diff([createEvent('3', at(0, 0, 5))]));
  expect(selectObjectEventsFitFilter(streamed)).toBe(false);
  expect(getIds(streamed)).toEqual(['3', '2', '1']);
  const end = at(0, 23, 59).toISOString().slice(0, 17);
  expect(selectObjectEventsQuery(streamed)['eventTime-interval']).toContain(`/${end}59Z`);
});

test('picking the default period leaves the filter in its initial state', () => {
  jest.setSystemTime(new Date(2026, 2, 17, 12));
  const choose = (interval: object) =>
    reduce(
      createStart(),
      inModule('notifications', changeObjectEventsSmartFilterSelectedInterval(interval)),
    );
  const preset = choose(getLast7Days());
  const other = choose({ ...getLast7Days(), start: '2026-01-01T00:00:00.000Z' });
  expect([preset, other].map(selectObjectEventsSmartFilterIsInitial)).toEqual([true, false]);
});

test('lists the events of known objects newest first, or those of one object', () => {
  jest.setSystemTime(new Date(2026, 2, 29, 12));
  const state = receiveEvents(createStart(), [
    createEvent('1', new Date(2026, 2, 28, 23, 30)),
    createEvent('2', new Date(2026, 2, 29, 0, 30)),
    createEvent('3', new Date(2026, 2, 29, 4), { objectId: 'b' }),
    createEvent('4', new Date(2026, 2, 27), { objectId: 'b' }),
    createEvent('5', new Date(2026, 2, 29), { objectId: 'gone' }),
  ]);
  expect(getIds(state)).toEqual(['3', '2', '1', '4']);
  expect(getIds(state, 'b')).toEqual(['3', '4']);
});

test('filters by level and by vehicle', () => {
  jest.setSystemTime(new Date(2026, 2, 17, 12));
  const time = new Date(2026, 2, 17, 9);
  const state = receiveEvents(createStart(), [
    createEvent('1', time),
    createEvent('2', time, { objectId: 'b' }),
    createEvent('3', time, { originalEventLevel: 'WARNING' }),
  ]);
  const filter = (...choices: AnyAction[]) =>
    getIds(reduce(state, ...choices.map((choice) => inModule('notifications', choice))));
  const level = changeObjectEventsSmartFilterFilter('ALARM1');
  const vehicle = changeObjectEventsSmartFilterSelectedObjectIds('a');
  expect(filter(level)).toEqual(['2', '1']);
  expect(filter(vehicle)).toEqual(['3', '1']);
  expect(filter(level, vehicle)).toEqual(['1']);
});

test('the search matches words from any field that the rows show', () => {
  jest.setSystemTime(new Date(2026, 2, 17, 12));
  const time = new Date(2026, 2, 17, 9);
  const text = (words: string) => ({ eventMessage: { text: words } });
  const state = receiveEvents(createStart(), [
    createEvent('1', time, text('Door (left) open')),
    createEvent('2', time, { ...text('Door open'), objectId: 'b' }),
  ]);
  const search = (term: string, objectId?: string) =>
    getIds(
      reduce(state, inModule('notifications', changeObjectEventsSmartFilterSearchTerm(term))),
      objectId,
    );
  expect(search(' van  DOOR ')).toEqual(['2', '1']);
  expect(search('open south')).toEqual(['2']);
  expect(search('(left)')).toEqual(['1']);
  expect([search('open', 'b'), search('south', 'b')]).toEqual([['2'], []]);
});
