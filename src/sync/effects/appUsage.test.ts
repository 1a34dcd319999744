import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { changeAppStateToActive, changeAppStateToBackGround } from '@/core/state/app';
import { CHANGE_NAVIGATION_ROUTE_NAME } from '@/navigation/state/navigation';
import { type AppUsageState, appUsageReducer, selectAppUsageTimeMs } from '../state/appUsage';
import { appUsageSaga } from './appUsage';

const SECOND = 1000;

it('counts the time in the foreground, and nothing while the app is closed', () => {
  let now = Date.parse('2026-03-02T08:00:00Z');
  jest.spyOn(Date, 'now').mockImplementation(() => now);

  // The system ended the last run while the app was open, an hour ago.
  const data = { lastSaveTime: now - 3600 * SECOND, usageTimeMs: 5 * SECOND };
  const appUsage: AppUsageState = { data, lastModified: null };
  const sagas = createSagaMiddleware();
  const store = legacy_createStore(
    combineReducers(appUsageReducer),
    { appUsage },
    applyMiddleware(sagas),
  );
  sagas.run(appUsageSaga);

  const usageAfter = (seconds: number, type: string) => {
    now += seconds * SECOND;
    store.dispatch({ type });
    return selectAppUsageTimeMs(store.getState()) / SECOND;
  };
  expect(usageAfter(30, CHANGE_NAVIGATION_ROUTE_NAME)).toBe(35);
  expect(usageAfter(20, changeAppStateToBackGround.type)).toBe(55);
  expect(usageAfter(600, CHANGE_NAVIGATION_ROUTE_NAME)).toBe(55);
  expect(usageAfter(600, changeAppStateToActive.type)).toBe(55);
  expect(usageAfter(10, CHANGE_NAVIGATION_ROUTE_NAME)).toBe(65);
});
