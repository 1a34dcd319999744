/*
 * Defines a resource that requests the list of inputs for one object at a time and exposes a
 * factory for selectors that read it.
 */
import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import { objectInputPropType } from '@/vocabulary/objectPorts';

/** The inputs of an object's tracking device. */
export const objectInputsResource = createObjectResource({
  name: 'objectInputs',
  shape: 'list',
  schema: objectInputPropType,
  route: ROUTES.OBJECTS,
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'inputs'] }),
});

export const { createSelect: createSelectObjectInputsByObjectId } = objectInputsResource;
