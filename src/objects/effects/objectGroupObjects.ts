/*
 * Builds the saga that loads the objects of the object groups, with the request logic taken from
 * the shared `createSagas`.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { objectGroupObjectsPropType } from '@/vocabulary/objectGroups';
import { OBJECT_GROUP_OBJECTS_RESOURCE_NAME } from '../state/objectGroupObjects';

export const { resourceSaga: objectGroupObjectsSaga } = createSagas({
  resourceName: OBJECT_GROUP_OBJECTS_RESOURCE_NAME,
  route: ROUTES.OBJECT_GROUP_OBJECTS,
  schema: objectGroupObjectsPropType,
});
