import { call, takeEvery } from 'typed-redux-saga';
import { resetAppState } from '@/core/state/app';
import { forgetDebugLogs, resumeDebugToFile } from '@/platform/debugLog';

/** Goes on with the log that an earlier run was writing; it leaves with the user whose doings it tells. */
export function* debugLogSaga() {
  yield* takeEvery(resetAppState.match, forgetDebugLogs);
  yield* call(resumeDebugToFile);
}
