/*
 * Runs the hook in a mounted component against a real store, with a middleware that answers
 * requests in place of a server. Each request adds a short text to a shared array, so the test can
 * check both how often the hook fetched and with which filter and day. The clock is faked because
 * the query depends on the current date.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Middleware } from 'redux';
import { combineSlices } from '@/core/defineSlice';
import { createActions } from '@/core/resource/actions';
import type { State } from '@/core/types';
import { navigationSlice, routeNameChanged } from '@/navigation/state/navigation';
import { objectEventsResource, requestObjectEvents } from '../state/objectEvents';
import {
  changeObjectEventsSmartFilterEventStatus,
  objectEventsSmartFilterSlice,
  selectObjectEventsQuery,
} from '../state/objectEventsSmartFilter';
import { useObjectEvents } from './useObjectEvents';

// The later spread wins, so the mocks replace the library's exports of the same name and the rest
// stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

const { receive } = createActions({ resourceName: objectEventsResource.name });
const queries: string[] = [];

/** Records each query and responds with an empty list. */
const service: Middleware<object, State> = (store) => (next) => (action) => {
  // The request passes through the reducers before the query is read, and the response follows it,
  // as it would with a real fetch.
  next(action);
  if ((action as { type: string }).type !== requestObjectEvents().type) return;
  const query = selectObjectEventsQuery(store.getState());
  // The interval is written as start/end; the part after the slash is the end of the queried
  // period.
  const end = new Date(`${query['eventTime-interval']}`.split('/')[1] ?? '');
  queries.push(`${query.resolved} until the ${end.getDate()}th`);
  // The serialised query goes along with the empty list, so the response identifies the filter and
  // period it answers.
  next(receive([], null, null, JSON.stringify([null, query])));
};

function EventList() {
  useObjectEvents();
  return null;
}

test('a mounted list fetches once, then again when the filter or the day changes', async () => {
  jest.useFakeTimers();
  jest.setSystemTime(new Date(2026, 2, 16, 23, 50));
  const store = legacy_createStore(
    combineSlices([navigationSlice, objectEventsResource, objectEventsSmartFilterSlice]),
    applyMiddleware(service),
  );
  const dispatch = (type: string, fields: object = {}) =>
    act(async () => void store.dispatch({ ...fields, type }));
  const open = () =>
    dispatch('navigation/CHANGE_NAVIGATION_MODULE_NAME', { moduleName: 'notifications' });

  // The module is set before the list mounts, so the first query is already built for it.
  await open();
  await render(
    <Provider store={store}>
      <EventList />
    </Provider>,
  );
  // Opening the same module again changes the store but not the query, so no second request may
  // follow.
  await open();
  expect(queries).toEqual(['false until the 16th']);

  const choice = { eventStatus: 'RESOLVED', moduleName: 'notifications' };
  await dispatch(changeObjectEventsSmartFilterEventStatus.type, choice);
  // Twenty minutes later it is the 17th, but moving the clock alone notifies no subscriber.
  jest.setSystemTime(new Date(2026, 2, 17, 0, 10));
  // Selectors see the new day at the next change of the store.
  await dispatch(routeNameChanged.type, { routeName: 'notifications/main' });
  expect(queries.slice(1)).toEqual(['true until the 16th', 'true until the 17th']);
});
