import { put, select, takeLatest } from 'typed-redux-saga';
import { changeAppStateToActive, changeAppStateToBackGround } from '@/core/state/app';
import { CHANGE_NAVIGATION_ROUTE_NAME } from '@/navigation/state/navigation';
import { selectAppUsageData, updateAppUsage, updateSaveTime } from '../state/appUsage';

export function* handleAppStartSaga() {
  yield* put(updateSaveTime(Date.now()));
}

/** Adds the time since the last booking to the total. */
function* bookUsage(isStillInUse: boolean) {
  const { lastSaveTime, usageTimeMs } = yield* select(selectAppUsageData);
  if (lastSaveTime === 0) return;
  const now = Date.now();
  yield* put(updateAppUsage(isStillInUse ? now : 0, usageTimeMs + now - lastSaveTime));
}

export const handleGoToBackgroundSaga = () => bookUsage(false);
export const handleUserInteraction = () => bookUsage(true);

export function* appUsageSaga() {
  yield* takeLatest(changeAppStateToActive.match, handleAppStartSaga);
  yield* takeLatest(changeAppStateToBackGround.match, handleGoToBackgroundSaga);
  yield* takeLatest(CHANGE_NAVIGATION_ROUTE_NAME, handleUserInteraction);
  // If the system ended the last run, its count is still open: the time since was no usage.
  yield* handleAppStartSaga();
}
