/*
 * Defines a resource that requests the details of one object at a time and exposes a factory for
 * selectors that read them.
 */
import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import { vehicleObjectDetailsPropType } from '@/vocabulary/vehicleObjectDetails';

/** An object's fields beyond those that lists and maps show. */
export const objectDetailsResource = createObjectResource({
  name: 'objectDetails',
  shape: 'record',
  schema: vehicleObjectDetailsPropType,
  route: ROUTES.OBJECTS,
  // For object "a" the suffix is "a", "details", added to the general objects route.
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'details'] }),
  cache: true,
});

export const { createSelect: createSelectObjectDetailsByObjectId } = objectDetailsResource;
