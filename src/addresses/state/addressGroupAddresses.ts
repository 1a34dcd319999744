import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { AddressGroupAddress } from '@/vocabulary/addresses';

/** Which address belongs to which group. */
export const ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME = 'addressGroupAddresses';
export const ADDRESS_GROUP_ADDRESSES_RESOURCE_KEY = 'addressGroupAddressId';

export const {
  requestAction: requestAddressGroupAddresses,
  refreshAction: refreshAddressGroupAddresses,
} = createActions({ resourceName: ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME });

export const handleAddressGroupAddresses = createReducer<Records<AddressGroupAddress>>({
  resourceName: ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME,
  resourceKey: ADDRESS_GROUP_ADDRESSES_RESOURCE_KEY,
});
export const addressGroupAddressesReducer = {
  [ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME]: handleAddressGroupAddresses,
};

export const {
  selectorForResourceData: selectAddressGroupAddressesData,
  selectorForResourceIsFetching: selectAddressGroupAddressesIsFetching,
  selectorForResourceIsInitialState: selectAddressGroupAddressesIsInitialState,
  /** Before, no address is known to be without a group. */
  selectorForResourceIsKnown: selectAddressGroupAddressesAreKnown,
} = createSelectors<Records<AddressGroupAddress>>({
  resourceName: ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME,
});
