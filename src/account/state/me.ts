/*
 * Defines the cached record of the signed-in user and selects the fields that identify them.
 */
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { currentUserPropType } from '@/vocabulary/users';

/** The signed-in user. */
export const meResource = defineResource({
  name: 'me',
  shape: 'record',
  schema: currentUserPropType,
  route: ROUTES.ME,
  isEssential: true,
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
});

export const { selectData: selectMeData } = meResource;

export const selectMeUserId = (state: State) => selectMeData(state).userId;
/** The user and account name used to sign in; empty until loaded. */
export const selectMeSub = (state: State): string => {
  const { sub } = selectMeData(state);
  // Whatever `isValidString` rejects becomes '', so callers get a string even when the record has
  // no such field.
  return isValidString(sub) ? sub : '';
};
