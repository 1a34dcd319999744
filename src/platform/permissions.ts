import { PERMISSION_RESULTS, type PermissionName, type PermissionResult } from './permissionNames';

// Android only. Elsewhere the system prompts when a feature is first used.
export const isPermissionGranted = async (_name: PermissionName): Promise<boolean> => true;

export const requestPermission = async (_name: PermissionName): Promise<PermissionResult> =>
  PERMISSION_RESULTS.GRANTED;
