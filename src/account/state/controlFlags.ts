/*
 * Defines the account's permissions as one cached record and exports its actions and selectors
 * under specific names. The lite-account saga dispatches the refresh, and the permission selectors
 * compute their answers from the selected data.
 */
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { globalControlFlagsPropType } from '@/vocabulary/controlFlags';

/** The account's permissions. Read them through the selectors in `permissions.ts`. */
export const controlFlagsResource = defineResource({
  name: 'controlFlags',
  shape: 'record',
  schema: globalControlFlagsPropType,
  route: ROUTES.CONTROL_FLAGS,
  isEssential: true,
  cache: true,
  bootstrap: 'request',
  refreshOnResume: true,
});

export const {
  refresh: refreshControlFlags,
  receive: receiveControlFlags,
  select: selectControlFlags,
  selectData: selectControlFlagsData,
  selectIsKnown: selectControlFlagsAreKnown,
} = controlFlagsResource;
