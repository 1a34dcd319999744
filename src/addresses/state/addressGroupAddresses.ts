/*
 * Defines the store resource for the memberships. Each one is a record with its own id that names
 * a group and an address, so an address can be in several groups without any change to its own
 * record.
 */
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { addressGroupAddressPropType } from '@/vocabulary/addresses';

/** Which address belongs to which group. */
export const addressGroupAddressesResource = defineResource({
  name: 'addressGroupAddresses',
  key: 'addressGroupAddressId',
  schema: addressGroupAddressPropType,
  route: ROUTES.ADDRESS_GROUP_ADDRESSES,
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
});

export const {
  request: requestAddressGroupAddresses,
  refresh: refreshAddressGroupAddresses,
  selectData: selectAddressGroupAddressesData,
} = addressGroupAddressesResource;
