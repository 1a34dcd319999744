import { createPermission } from '@/account/state/permissions';
import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import { objectInputPropType } from '@/vocabulary/objectPorts';

/** The inputs of an object's tracking device. */
export const objectInputsResource = createObjectResource({
  name: 'objectInputs',
  shape: 'list',
  schema: objectInputPropType,
  route: ROUTES.OBJECTS,
  permission: createPermission('viewObject'),
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'inputs'] }),
});

export const {
  request: requestObjectInputsByObjectId,
  createSelect: createSelectObjectInputsByObjectId,
} = objectInputsResource;
