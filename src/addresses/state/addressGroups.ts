import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { AddressGroup } from '@/vocabulary/addresses';

/** The groups into which the account sorts its addresses; `groupedAddresses` joins them. */
export const ADDRESS_GROUPS_RESOURCE_NAME = 'addressGroups';
export const ADDRESS_GROUPS_RESOURCE_KEY = 'addressGroupId';

export const { requestAction: requestAddressGroups, refreshAction: refreshAddressGroups } =
  createActions({ resourceName: ADDRESS_GROUPS_RESOURCE_NAME });

export const handleAddressGroups = createReducer<Records<AddressGroup>>({
  resourceName: ADDRESS_GROUPS_RESOURCE_NAME,
  resourceKey: ADDRESS_GROUPS_RESOURCE_KEY,
});
export const addressGroupsReducer = { [ADDRESS_GROUPS_RESOURCE_NAME]: handleAddressGroups };

export const {
  /** The groups as the service sent them, without their addresses. */
  selectorForResourceData: _selectAddressGroupsData,
  selectorForResourceIsFetching: selectAddressGroupsIsFetching,
  selectorForResourceIsInitialState: selectAddressGroupsIsInitialState,
} = createSelectors<Records<AddressGroup>>({ resourceName: ADDRESS_GROUPS_RESOURCE_NAME });
