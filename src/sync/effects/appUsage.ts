import { put, select, takeLatest } from 'typed-redux-saga';
import { changeAppStateToActive, changeAppStateToBackGround } from '@/core/state/app';
import { routeNameChanged } from '@/navigation/state/navigation';
import { selectAppUsageData, updateAppUsage, updateSaveTime } from '../state/appUsage';

function* handleAppStartSaga() {
  yield* put(updateSaveTime(Date.now()));
}

function* addElapsedTime(isStillInUse: boolean) {
  const { lastSaveTime, usageTimeMs } = yield* select(selectAppUsageData);
  if (lastSaveTime === 0) return;
  const now = Date.now();
  yield* put(updateAppUsage(isStillInUse ? now : 0, usageTimeMs + now - lastSaveTime));
}

const handleGoToBackgroundSaga = () => addElapsedTime(false);
const handleUserInteraction = () => addElapsedTime(true);

export function* appUsageSaga() {
  yield* takeLatest(changeAppStateToActive.match, handleAppStartSaga);
  yield* takeLatest(changeAppStateToBackGround.match, handleGoToBackgroundSaga);
  yield* takeLatest(routeNameChanged.match, handleUserInteraction);
  // If the system killed the last run, its measurement is still open and must not be counted.
  yield* handleAppStartSaga();
}
