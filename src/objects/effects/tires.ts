import { ROUTES } from '@/server/model/routes';
import { tpmsTirePropType } from '@/vocabulary/tires';
import { TIRES_RESOURCE_NAME } from '../state/tires';
import { createObjectSagas } from './createObjectSagas';

export const { objectResourceSaga: tiresSaga } = createObjectSagas({
  resourceName: TIRES_RESOURCE_NAME,
  route: ROUTES.TIRES,
  schema: tpmsTirePropType,
  getRequest: (objectId) => ({ query: { objectId, limit: 1000 } }),
});
