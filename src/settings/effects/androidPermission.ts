import { call, put, select, takeLatest } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import type { AnyAction } from '@/core/types';
import { isPermissionName, PERMISSION_RESULTS, PERMISSIONS } from '@/platform/permissionNames';
import { isPermissionGranted, requestPermission } from '@/platform/permissions';
import {
  ANDROID_PERMISSIONS_FETCH_REQUEST,
  errorAndroidPermissions,
  receiveAndroidPermissions,
  selectAndroidPermissionsData,
} from '../state/androidPermission';

/** Asks the user, unless he has granted the permission or does not want to be asked again. */
export function* requestAndroidPermissionsSaga({
  permission = PERMISSIONS.ACCESS_FINE_LOCATION,
}: AnyAction) {
  try {
    if (!isPermissionName(permission)) {
      throw new Error(`Permission "${permission}" not in Android Permissions listed.`);
    }
    const { [permission]: lastAnswer } = yield* select(selectAndroidPermissionsData);
    if (lastAnswer === PERMISSION_RESULTS.NEVER_ASK_AGAIN) return;
    if (yield* call(isPermissionGranted, permission)) return;
    const answer = yield* call(requestPermission, permission);
    yield* put(receiveAndroidPermissions({ [permission]: answer }));
  } catch (error) {
    logger.warn(error);
    yield* put(errorAndroidPermissions());
  }
}

export function* androidPermissionsSaga() {
  yield* takeLatest(ANDROID_PERMISSIONS_FETCH_REQUEST, requestAndroidPermissionsSaga);
}
