import { call, put, select, takeLatest } from 'typed-redux-saga';
import type { ActionOf } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { PERMISSION_RESULTS } from '@/platform/permissionNames';
import { isPermissionGranted, requestPermission } from '@/platform/permissions';
import { bootstrapRequestsSent } from '@/sync/state/bootstrap';
import {
  receiveAndroidPermissions,
  requestAndroidPermission,
  selectAndroidPermissionsData,
} from '../state/androidPermission';

function* requestAndroidPermissionsSaga({ permission }: ActionOf<typeof requestAndroidPermission>) {
  try {
    const { [permission]: lastResult } = yield* select(selectAndroidPermissionsData);
    if (lastResult === PERMISSION_RESULTS.NEVER_ASK_AGAIN) return;
    if (yield* call(isPermissionGranted, permission)) return;
    const result = yield* call(requestPermission, permission);
    yield* put(receiveAndroidPermissions({ [permission]: result }));
  } catch (error) {
    logger.warn(error);
  }
}

export function* androidPermissionsSaga() {
  yield* takeLatest(requestAndroidPermission.match, requestAndroidPermissionsSaga);
  yield* takeLatest(bootstrapRequestsSent.match, function* () {
    // A user who refused is not asked again at the next start. "Only this time" has ended by then.
    const results = Object.values(yield* select(selectAndroidPermissionsData));
    if (!results.includes(PERMISSION_RESULTS.DENIED)) yield* put(requestAndroidPermission());
  });
}
