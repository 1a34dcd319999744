import { createActions, createActionTypes } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import {
  PERMISSIONS,
  type PermissionName,
  type PermissionResult,
} from '@/platform/permissionNames';

/** What the user last answered when Android asked him for a permission, under the permission's name. */
export const ANDROID_PERMISSIONS_RESOURCE_NAME = 'androidPermission';

const resource = { resourceName: ANDROID_PERMISSIONS_RESOURCE_NAME };
type Answers = Records<PermissionResult>;

export const ANDROID_PERMISSIONS_FETCH_REQUEST = createActionTypes(resource).actionTypeRequest;

export const { errorAction: errorAndroidPermissions, receiveAction: receiveAndroidPermissions } =
  createActions(resource);
export const requestAndroidPermission = (
  permission: PermissionName = PERMISSIONS.ACCESS_FINE_LOCATION,
) => ({ type: ANDROID_PERMISSIONS_FETCH_REQUEST, permission });

export const handleAndroidPermissions = createReducer<Answers>(resource);
export const androidPermissionsReducer = {
  [ANDROID_PERMISSIONS_RESOURCE_NAME]: handleAndroidPermissions,
};

export const { selectorForResourceData: selectAndroidPermissionsData } =
  createSelectors<Answers>(resource);
