import { createSelector } from 'reselect';
import { selectHasViewAddressControlFlag } from '@/account/state/permissions';
import {
  type Address,
  getAddressAddressId,
  getAddressPosition,
  getAddressVisible,
} from '@/addresses/model/addresses';
import { addressesResource, selectAddressesData } from '@/addresses/state/addresses';
import {
  selectAddressesListStatus,
  selectAddressFilter,
} from '@/addresses/state/addressesSmartFilter';
import { createAddressSearch } from '@/addresses/state/addressSearch';
import { getCounter } from '@/core/lists';
import type { State } from '@/core/types';
import { isValidPosition } from '@/vocabulary/positions';
import { selectMapModuleSearchTerm } from './mapModule';
import { selectMapViewShowAddresses } from './mapView';

/** The visible addresses that have a valid position. */
export const selectMapModuleAddresses = createSelector([selectAddressesData], (addresses) =>
  Object.values(addresses).filter(
    (address) => getAddressVisible(address) && isValidPosition(getAddressPosition(address)),
  ),
);

/** The status of the addresses that the map and its search show. */
export const selectMapAddressesLoadStatus = (state: State) =>
  selectHasViewAddressControlFlag(state) &&
  addressesResource.selectIsReadable(state) &&
  selectMapViewShowAddresses(state)
    ? selectAddressesListStatus(state)
    : 'loaded';

const search = createAddressSearch(selectMapModuleAddresses);

export const prepareMapAddressesSearch = search.prepare;

const NO_ADDRESSES: readonly Address[] = [];

/** The addresses that match the search and the filter, or none if the user has hidden addresses. */
export const selectMapModuleAddressesFiltered = createSelector(
  [
    search.createSelectMatches(selectMapModuleSearchTerm),
    selectAddressFilter,
    selectMapViewShowAddresses,
  ],
  (addresses, passesFilter, showAddresses) =>
    showAddresses ? addresses.filter(passesFilter) : NO_ADDRESSES,
);

export const selectMapModuleAddressesIdsFiltered = createSelector(
  [selectMapModuleAddressesFiltered],
  (addresses) => addresses.map(getAddressAddressId),
);

/** Shown addresses out of all mappable ones: "3/10". */
export const selectMapModuleSearchAddressesCounter = (state: State): string =>
  getCounter(
    selectMapModuleAddressesFiltered(state).length,
    selectMapModuleAddresses(state).length,
  );
