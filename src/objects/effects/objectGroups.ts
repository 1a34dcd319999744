/*
 * Builds the saga that loads the object groups, with the request logic taken from the shared
 * `createSagas`.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { objectGroupPropType } from '@/vocabulary/objectGroups';
import { OBJECT_GROUPS_RESOURCE_NAME } from '../state/objectGroups';

export const { resourceSaga: objectGroupsSaga } = createSagas({
  resourceName: OBJECT_GROUPS_RESOURCE_NAME,
  route: ROUTES.OBJECT_GROUPS,
  schema: objectGroupPropType,
});
