/*
 * Builds the saga for the areas resource from its name, its route and its record schema.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { areaPropType } from '@/vocabulary/areas';
import { AREAS_RESOURCE_NAME } from '../state/areas';

export const { resourceSaga: areasSaga } = createSagas({
  resourceName: AREAS_RESOURCE_NAME,
  route: ROUTES.AREAS,
  schema: areaPropType,
});
