import { call, select, takeEvery } from 'typed-redux-saga';
import { forgetDebugLogs, resumeDebugToFile } from '@/platform/debugLog';
import { changeLastLoginUser, selectAuthLastLoginUser } from '@/server/state/auth';

/** The log survives a sign-out, so that sign-in problems can be logged, but not a change of user. */
export function* debugLogSaga() {
  let user = yield* select(selectAuthLastLoginUser);
  yield* takeEvery(changeLastLoginUser.match, function* ({ lastLoginUser }) {
    const isOtherUser = user !== '' && user !== lastLoginUser;
    user = lastLoginUser;
    if (isOtherUser) yield* call(forgetDebugLogs);
  });
  yield* call(resumeDebugToFile);
}
