// biome-ignore lint/correctness/useReactNativePlatformComponents: this tests the Android file
import { PermissionsAndroid } from 'react-native';
import { PERMISSIONS } from './permissionNames';
import { requestPermission } from './permissions.android';

const FINE = PERMISSIONS.ACCESS_FINE_LOCATION;
const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';

test.each([
  { fine: 'denied', coarse: 'granted', result: 'granted' },
  { fine: 'never_ask_again', coarse: 'never_ask_again', result: 'never_ask_again' },
])('requests both location permissions: %j', async ({ coarse, fine, result }) => {
  const requestMultiple = jest.fn().mockResolvedValue({ [FINE]: fine, [COARSE]: coarse });
  PermissionsAndroid.requestMultiple = requestMultiple;
  expect(await requestPermission(FINE)).toBe(result);
  expect(requestMultiple).toHaveBeenCalledWith([FINE, COARSE]);
});
