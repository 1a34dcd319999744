import type { ValueOf } from '@/core/types';

/** The runtime permissions that the app may request, by their Android names. */
export const PERMISSIONS = {
  ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
  POST_NOTIFICATIONS: 'android.permission.POST_NOTIFICATIONS',
} as const;
export type PermissionName = ValueOf<typeof PERMISSIONS>;

export const PERMISSION_RESULTS = {
  DENIED: 'denied',
  GRANTED: 'granted',
  NEVER_ASK_AGAIN: 'never_ask_again',
} as const;
export type PermissionResult = ValueOf<typeof PERMISSION_RESULTS>;
