/*
 * Builds the saga that asks for the chassis of one object per request and keeps the answers apart
 * by object id.
 */
import { ROUTES } from '@/server/model/routes';
import { tpmsChassisPropType } from '@/vocabulary/tires';
import { CHASSIS_RESOURCE_NAME } from '../state/chassis';
import { createObjectSagas } from './createObjectSagas';

export const { objectResourceSaga: chassisSaga } = createObjectSagas({
  resourceName: CHASSIS_RESOURCE_NAME,
  route: ROUTES.CHASSIS,
  schema: tpmsChassisPropType,
  getRequest: (objectId) => ({ routeSuffix: [objectId] }),
});
