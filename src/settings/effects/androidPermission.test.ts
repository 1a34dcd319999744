import { PERMISSION_RESULTS, PERMISSIONS } from '@/platform/permissionNames';
import { isPermissionGranted, requestPermission } from '@/platform/permissions';
import { createFeatureStore } from '@/testing/testFeature';
import {
  androidPermissionsReducer,
  receiveAndroidPermissions,
  requestAndroidPermission,
  selectAndroidPermissionsData,
} from '../state/androidPermission';
import { androidPermissionsSaga } from './androidPermission';

jest.mock('@/platform/permissions');

const { DENIED, GRANTED, NEVER_ASK_AGAIN } = PERMISSION_RESULTS;
const { ACCESS_FINE_LOCATION } = PERMISSIONS;

test.each([
  { isGranted: false, lastAnswer: undefined, isAsked: true },
  { isGranted: false, lastAnswer: DENIED, isAsked: true },
  { isGranted: false, lastAnswer: NEVER_ASK_AGAIN, isAsked: false },
  { isGranted: true, lastAnswer: undefined, isAsked: false },
])('asks for the location only who can still say yes: %j', async (situation) => {
  const { isAsked, isGranted, lastAnswer } = situation;
  jest.mocked(isPermissionGranted).mockResolvedValue(isGranted);
  jest.mocked(requestPermission).mockResolvedValue(GRANTED);
  const store = createFeatureStore(androidPermissionsReducer, androidPermissionsSaga);
  const known = lastAnswer ? { [ACCESS_FINE_LOCATION]: lastAnswer } : {};
  store.dispatch(receiveAndroidPermissions(known));
  store.dispatch(requestAndroidPermission());
  await new Promise((resolve) => setTimeout(resolve, 0));
  const expected = isAsked ? { [ACCESS_FINE_LOCATION]: GRANTED } : known;
  expect(selectAndroidPermissionsData(store.getState())).toEqual(expected);
  expect(requestPermission).toHaveBeenCalledTimes(Number(isAsked));
});
