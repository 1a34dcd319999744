import { createSelector } from 'reselect';
import { selectSettingsAddressColorLabels } from '@/account/state/settings';
import { createSorter } from '@/core/ranking';
import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import { getAddressCustomColors } from '../model/addressColors';
import { type Address, getAddressByAddressId } from '../model/addresses';
import { createFormatKnownAddress, formatAddressName } from '../model/formatAddress';

/** The places that the account keeps by name. */
export const ADDRESSES_RESOURCE_NAME = 'addresses';
export const ADDRESSES_RESOURCE_KEY = 'addressId';

const resource = { resourceName: ADDRESSES_RESOURCE_NAME };

export const REQUEST_ADDRESS_BY_ADDRESS_ID_SAGA = 'addresses/REQUEST_ADDRESS_BY_ADDRESS_ID_SAGA';

export const { requestAction: requestAddresses, refreshAction: refreshAddresses } =
  createActions(resource);
export const requestAddressByAddressId = (addressId: string) => ({
  type: REQUEST_ADDRESS_BY_ADDRESS_ID_SAGA,
  addressId,
});

export const handleAddresses = createReducer<Records<Address>>({
  ...resource,
  resourceKey: ADDRESSES_RESOURCE_KEY,
});
export const addressesReducer = { [ADDRESSES_RESOURCE_NAME]: handleAddresses };

export const {
  selectorForResourceData: selectAddressesData,
  selectorForResourceIsFetching: selectAddressesIsFetching,
  selectorForResourceIsInitialState: selectAddressesIsInitialState,
} = createSelectors<Records<Address>>(resource);

export const createSelectAddressByAddressId =
  (addressId: string | null | undefined) =>
  (state: State): Address | undefined =>
    getAddressByAddressId(selectAddressesData(state), addressId);

/** What the account calls its colours. */
export const selectAddressCustomColors = createSelector(
  [selectSettingsAddressColorLabels],
  getAddressCustomColors,
);

const sortAddresses = createSorter<Address>();
const BY_NAME = [(address: Address) => formatAddressName(address).toLowerCase() || undefined];

export const selectAddressesListSorted = createSelector([selectAddressesData], (addresses) =>
  sortAddresses(Object.values(addresses), BY_NAME),
);

/** Gives the text of an address; a new function when addresses or texts have changed. */
export const selectFormatKnownAddress = createSelector(
  [selectAddressesData, selectIntlRevision],
  createFormatKnownAddress,
);
