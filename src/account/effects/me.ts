/*
 * Builds the saga that loads the signed-in user from the resource's name, route and schema.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { currentUserPropType } from '@/vocabulary/users';
import { ME_RESOURCE_NAME } from '../state/me';

export const { resourceSaga: meSaga } = createSagas({
  resourceName: ME_RESOURCE_NAME,
  route: ROUTES.ME,
  schema: currentUserPropType,
});
