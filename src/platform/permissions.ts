import { PERMISSION_RESULTS, type PermissionName, type PermissionResult } from './permissionNames';

// Only Android has such a list; elsewhere the system asks when a service is first used.
export const isPermissionGranted = async (_name: PermissionName): Promise<boolean> => true;

export const requestPermission = async (_name: PermissionName): Promise<PermissionResult> =>
  PERMISSION_RESULTS.GRANTED;
