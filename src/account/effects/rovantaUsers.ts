/*
 * Builds the saga for the account's users; it takes the polled variant that `createSagas` returns.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { userPropType } from '@/vocabulary/users';
import { ROVANTA_USERS_RESOURCE_NAME } from '../state/rovantaUsers';

export const { polledResourceSaga: rovantaUsersSaga } = createSagas({
  resourceName: ROVANTA_USERS_RESOURCE_NAME,
  route: ROUTES.ROVANTA_USERS,
  schema: userPropType,
});
