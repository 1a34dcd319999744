/*
 * Builds the saga that asks for the input ports of one object per request.
 */
import { ROUTES } from '@/server/model/routes';
import { objectInputPropType } from '@/vocabulary/objectPorts';
import { OBJECT_INPUTS_RESOURCE_NAME } from '../state/objectInputs';
import { createObjectSagas } from './createObjectSagas';

export const { objectResourceSaga: objectInputsSaga } = createObjectSagas({
  resourceName: OBJECT_INPUTS_RESOURCE_NAME,
  route: ROUTES.OBJECTS,
  schema: objectInputPropType,
  // For the object 'a' the path continues with a/inputs after the objects route.
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'inputs'] }),
});
