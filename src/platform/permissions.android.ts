import { PermissionsAndroid } from 'react-native';
import type { PermissionName, PermissionResult } from './permissionNames';

export const isPermissionGranted = (name: PermissionName): Promise<boolean> =>
  PermissionsAndroid.check(name);

/** Shows the system's dialog and answers with what the user chose. */
export const requestPermission = (name: PermissionName): Promise<PermissionResult> =>
  PermissionsAndroid.request(name);
