/*
 * Builds the saga for the address groups resource from its name, route and record schema, and
 * exports that saga alone.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { addressGroupPropType } from '@/vocabulary/addresses';
import { ADDRESS_GROUPS_RESOURCE_NAME } from '../state/addressGroups';

export const { resourceSaga: addressGroupsSaga } = createSagas({
  resourceName: ADDRESS_GROUPS_RESOURCE_NAME,
  route: ROUTES.ADDRESS_GROUPS,
  schema: addressGroupPropType,
});
