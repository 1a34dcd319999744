import { PERMISSION_RESULTS, PERMISSIONS } from '@/platform/permissionNames';
import { isPermissionGranted, requestPermission } from '@/platform/permissions';
import { bootstrapRequestsSent } from '@/sync/state/bootstrap';
import { createFeatureStore } from '@/testing/testFeature';
import {
  androidPermissionSlice,
  receiveAndroidPermissions,
  requestAndroidPermission,
  selectAndroidPermissionsData,
} from '../state/androidPermission';
import { androidPermissionsSaga } from './androidPermission';

jest.mock('@/platform/permissions');

const { DENIED, GRANTED, NEVER_ASK_AGAIN } = PERMISSION_RESULTS;
const { ACCESS_FINE_LOCATION } = PERMISSIONS;

test.each([
  { isGranted: false, lastResult: undefined, isPrompted: true },
  { isGranted: false, lastResult: DENIED, isPrompted: true },
  { isGranted: false, lastResult: NEVER_ASK_AGAIN, isPrompted: false },
  { isGranted: true, lastResult: undefined, isPrompted: false },
])('prompts for the location unless it is granted or permanently denied: %j', async (situation) => {
  const { isPrompted, isGranted, lastResult } = situation;
  jest.mocked(isPermissionGranted).mockResolvedValue(isGranted);
  jest.mocked(requestPermission).mockResolvedValue(GRANTED);
  const store = createFeatureStore([androidPermissionSlice], androidPermissionsSaga);
  const known = lastResult ? { [ACCESS_FINE_LOCATION]: lastResult } : {};
  store.dispatch(receiveAndroidPermissions(known));
  store.dispatch(requestAndroidPermission());
  await new Promise((resolve) => setTimeout(resolve, 0));
  const expected = isPrompted ? { [ACCESS_FINE_LOCATION]: GRANTED } : known;
  expect(selectAndroidPermissionsData(store.getState())).toEqual(expected);
  expect(requestPermission).toHaveBeenCalledTimes(Number(isPrompted));
});

test.each([
  { lastResult: GRANTED, isPrompted: true },
  { lastResult: DENIED, isPrompted: false },
])(
  'a missing permission is requested at the start unless it was refused: %j',
  async (situation) => {
    jest.mocked(isPermissionGranted).mockResolvedValue(false);
    const store = createFeatureStore([androidPermissionSlice], androidPermissionsSaga);
    store.dispatch(receiveAndroidPermissions({ [ACCESS_FINE_LOCATION]: situation.lastResult }));
    store.dispatch(bootstrapRequestsSent());
    await new Promise((resolve) => setTimeout(resolve, 0));
    expect(requestPermission).toHaveBeenCalledTimes(Number(situation.isPrompted));
  },
);
