/*
 * Builds the saga that loads the availabilities of the objects, by giving the shared `createSagas`
 * their resource name, route and schema.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { objectAvailabilityPropType } from '@/vocabulary/objectAvailability';
import { OBJECT_AVAILABILITIES_RESOURCE_NAME } from '../state/objectAvailabilities';

export const { resourceSaga: objectAvailabilitiesSaga } = createSagas({
  resourceName: OBJECT_AVAILABILITIES_RESOURCE_NAME,
  route: ROUTES.OBJECT_AVAILABILITIES,
  schema: objectAvailabilityPropType,
});
