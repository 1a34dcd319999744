import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { combineSlices } from '@/core/defineSlice';
import { changeAppStateToActive, changeAppStateToBackGround } from '@/core/state/app';
import { routeNameChanged } from '@/navigation/state/navigation';
import { appUsageSlice, selectAppUsageTimeMs } from '../state/appUsage';
import { appUsageSaga } from './appUsage';

const SECOND = 1000;

it('counts the time in the foreground, and nothing while the app is closed', () => {
  let now = Date.parse('2026-03-02T08:00:00Z');
  jest.spyOn(Date, 'now').mockImplementation(() => now);

  // The system killed the last run while the app was open, an hour ago.
  const data = { lastSaveTime: now - 3600 * SECOND, usageTimeMs: 5 * SECOND };
  const sagas = createSagaMiddleware();
  const store = legacy_createStore(
    combineSlices([appUsageSlice]),
    { appUsage: { data } },
    applyMiddleware(sagas),
  );
  sagas.run(appUsageSaga);

  const usageAfter = (seconds: number, type: string) => {
    now += seconds * SECOND;
    store.dispatch({ type });
    return selectAppUsageTimeMs(store.getState()) / SECOND;
  };
  expect(usageAfter(30, routeNameChanged.type)).toBe(35);
  expect(usageAfter(20, changeAppStateToBackGround.type)).toBe(55);
  expect(usageAfter(600, routeNameChanged.type)).toBe(55);
  expect(usageAfter(600, changeAppStateToActive.type)).toBe(55);
  expect(usageAfter(10, routeNameChanged.type)).toBe(65);
});
