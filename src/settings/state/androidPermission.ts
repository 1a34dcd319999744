import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import type { DataSlice } from '@/core/sliceData';
import type { State } from '@/core/types';
import {
  PERMISSIONS,
  type PermissionName,
  type PermissionResult,
} from '@/platform/permissionNames';

type PermissionResults = Readonly<Partial<Record<PermissionName, PermissionResult>>>;

export const requestAndroidPermission = defineAction(
  'androidPermission/FETCH_REQUEST',
  (permission: PermissionName = PERMISSIONS.ACCESS_FINE_LOCATION) => ({ permission }),
);
export const receiveAndroidPermissions = defineAction(
  'androidPermission/FETCH_RECEIVE',
  (results: PermissionResults) => ({ results }),
);

/** The result of Android's latest permission prompt. */
export const androidPermissionSlice = defineSlice<DataSlice<PermissionResults>>({
  name: 'androidPermission',
  initialState: { data: {} },
  cache: { scope: 'user' },
  handlers: (on) => [on(receiveAndroidPermissions, (_, { results }) => ({ data: results }))],
});

export const selectAndroidPermissionsData = (state: State) =>
  androidPermissionSlice.select(state).data;
