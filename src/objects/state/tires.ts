import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import { tpmsTirePropType } from '@/vocabulary/tires';

/** An object's tyres, with their latest sensor readings. */
export const tiresResource = createObjectResource({
  name: 'tires',
  shape: 'list',
  schema: tpmsTirePropType,
  route: ROUTES.TIRES,
  getRequest: (objectId) => ({ query: { objectId, limit: 1000 } }),
  cache: true,
});

export const {
  createSelect: createSelectTiresByObjectId,
  createSelectStatus: createSelectTiresStatus,
  selectData: selectTiresData,
} = tiresResource;
