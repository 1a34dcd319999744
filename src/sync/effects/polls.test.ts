import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { startPollSchedule, stopPollSchedule } from '@/core/state/app';
import type { AnyAction } from '@/core/types';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { pollSaga } from './polls';

beforeEach(() => {
  jest.useFakeTimers();
});

function startPolling(moduleName: string, slices = {}) {
  const asked: string[] = [];
  const sagaMiddleware = createSagaMiddleware();
  const store = legacy_createStore(
    combineReducers({ navigation: navigationSlice.reducer, ...slices }),
    applyMiddleware(sagaMiddleware, () => (next) => (action) => {
      const { type } = action as AnyAction;
      if (type.endsWith('/FETCH_SCHEDULE')) asked.push(type);
      return next(action);
    }),
  );
  sagaMiddleware.run(pollSaga);
  store.dispatch(moduleNameChanged(moduleName));
  return { asked, store };
}

test('polls go on after any outcome, never run twice, and stop when told', async () => {
  const { asked, store } = startPolling('notifications');
  await jest.advanceTimersByTimeAsync(0);
  expect(asked).toEqual(['objectEventsCount/FETCH_SCHEDULE']);

  for (const outcome of ['FETCH_NOT_MODIFIED', 'FETCH_ERROR', 'CANCELLED', 'FETCH_RECEIVE']) {
    store.dispatch(startPollSchedule());
    asked.length = 0;
    store.dispatch({ type: `objectEventsCount/${outcome}` });
    await jest.advanceTimersByTimeAsync(60_000);
    expect(asked).toHaveLength(1);
  }
  store.dispatch(stopPollSchedule());
  asked.length = 0;
  await jest.advanceTimersByTimeAsync(600_000);
  expect(asked).toHaveLength(0);
});

test('a slow answer is waited for: asking again would cancel it', async () => {
  const { asked } = startPolling('more');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(asked.filter((type) => type.startsWith('textMessages'))).toHaveLength(1);
});

test('what is on its way already is not asked for again', async () => {
  const objectEventsCount = () => ({ fetchState: 'refreshing' });
  const { asked, store } = startPolling('notifications', { objectEventsCount });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(asked).toHaveLength(0);
  store.dispatch({ type: 'objectEventsCount/FETCH_NOT_MODIFIED' });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked).toHaveLength(1);
});
