import { createReducer } from '@/core/resource/createReducer';
import { createSelectors } from '@/core/resource/selectors';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import type { CurrentUser } from '@/vocabulary/users';

/** Who is signed in, one record as the service sent it. */
export const ME_RESOURCE_NAME = 'me';

export const handleMe = createReducer<CurrentUser>({ resourceName: ME_RESOURCE_NAME });
export const meReducer = { [ME_RESOURCE_NAME]: handleMe };

export const { selectorForResourceData: selectMeData } = createSelectors<CurrentUser>({
  resourceName: ME_RESOURCE_NAME,
});
export const selectMeUserId = (state: State) => selectMeData(state).userId;
/** The names of user and account, as he signed in with them; empty until the service tells them. */
export const selectMeSub = (state: State): string => {
  const { sub } = selectMeData(state);
  return isValidString(sub) ? sub : '';
};
