/*
 * Defines the store resource for the address groups, keyed by addressGroupId, and exports the
 * selector of its raw records. Loading goes through the resource itself, which AddressesMain
 * passes to useResources.
 */
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { addressGroupPropType } from '@/vocabulary/addresses';

/** Address groups without their members; `groupedAddresses` joins the two. */
export const addressGroupsResource = defineResource({
  name: 'addressGroups',
  key: 'addressGroupId',
  schema: addressGroupPropType,
  route: ROUTES.ADDRESS_GROUPS,
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
});

export const { selectData: _selectAddressGroupsData } = addressGroupsResource;
