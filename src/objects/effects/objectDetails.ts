/*
 * Builds the saga that asks for the details of one object per request.
 */
import { ROUTES } from '@/server/model/routes';
import { vehicleObjectDetailsPropType } from '@/vocabulary/vehicleObjectDetails';
import { OBJECT_DETAILS_RESOURCE_NAME } from '../state/objectDetails';
import { createObjectSagas } from './createObjectSagas';

export const { objectResourceSaga: objectDetailsSaga } = createObjectSagas({
  resourceName: OBJECT_DETAILS_RESOURCE_NAME,
  route: ROUTES.OBJECTS,
  schema: vehicleObjectDetailsPropType,
  // For the object 'a' the path continues with a/details after the objects route.
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'details'] }),
});
