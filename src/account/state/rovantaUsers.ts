import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { User } from '@/vocabulary/users';

/** The users of the account: who wrote a message, who handled a notification. */
export const ROVANTA_USERS_RESOURCE_NAME = 'rovantaUsers';
export const ROVANTA_USERS_RESOURCE_KEY = 'userId';

export const { requestAction: requestRovantaUsers, refreshAction: refreshRovantaUsers } =
  createActions({ resourceName: ROVANTA_USERS_RESOURCE_NAME });

export const handleRovantaUsers = createReducer<Records<User>>({
  resourceName: ROVANTA_USERS_RESOURCE_NAME,
  resourceKey: ROVANTA_USERS_RESOURCE_KEY,
});
export const rovantaUsersReducer = { [ROVANTA_USERS_RESOURCE_NAME]: handleRovantaUsers };

export const {
  selectorForResourceData: selectRovantaUsersData,
  selectorForResourceIsInitialState: selectRovantaUsersIsInitialState,
} = createSelectors<Records<User>>({ resourceName: ROVANTA_USERS_RESOURCE_NAME });
