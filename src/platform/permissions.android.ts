import { PermissionsAndroid } from 'react-native';
import {
  PERMISSION_RESULTS,
  PERMISSIONS,
  type PermissionName,
  type PermissionResult,
} from './permissionNames';

const COARSE_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';

/**
 * Android 12 and later ignore a request for fine location that does not include coarse location.
 * The user may then grant only the coarse one, which is enough for the map.
 */
const withAlternatives = (name: PermissionName): (PermissionName | typeof COARSE_LOCATION)[] =>
  name === PERMISSIONS.ACCESS_FINE_LOCATION ? [name, COARSE_LOCATION] : [name];

export async function isPermissionGranted(name: PermissionName): Promise<boolean> {
  const checks = withAlternatives(name).map((each) => PermissionsAndroid.check(each));
  return (await Promise.all(checks)).includes(true);
}

/** Shows the system dialog and resolves with the user's choice. */
export async function requestPermission(name: PermissionName): Promise<PermissionResult> {
  const results = await PermissionsAndroid.requestMultiple(withAlternatives(name));
  const { GRANTED } = PERMISSION_RESULTS;
  return Object.values(results).includes(GRANTED) ? GRANTED : results[name];
}
