import { createPermission } from '@/account/state/permissions';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { addressGroupAddressPropType } from '@/vocabulary/addresses';

/** Which address belongs to which group. */
export const addressGroupAddressesResource = defineResource({
  name: 'addressGroupAddresses',
  key: 'addressGroupAddressId',
  schema: addressGroupAddressPropType,
  route: ROUTES.ADDRESS_GROUP_ADDRESSES,
  permission: createPermission('viewAddressGroup'),
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
});

export const {
  request: requestAddressGroupAddresses,
  refresh: refreshAddressGroupAddresses,
  selectData: selectAddressGroupAddressesData,
} = addressGroupAddressesResource;
