/*
 * Builds the saga that loads the active couplings, by giving the shared `createSagas` their
 * resource name, route and schema.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { activeCouplingsPropType } from '@/vocabulary/couplings';
import { ACTIVE_COUPLINGS_RESOURCE_NAME } from '../state/activeCouplings';

export const { resourceSaga: activeCouplingsSaga } = createSagas({
  resourceName: ACTIVE_COUPLINGS_RESOURCE_NAME,
  route: ROUTES.ACTIVE_COUPLINGS,
  schema: activeCouplingsPropType,
});
