import { createSelector } from 'reselect';
import {
  type Address,
  getAddressAddressId,
  getAddressPosition,
  getAddressVisible,
} from '@/addresses/model/addresses';
import { searchAddresses } from '@/addresses/model/filterAddresses';
import { selectAddressesData, selectFormatKnownAddress } from '@/addresses/state/addresses';
import { selectAddressFilter } from '@/addresses/state/addressesSmartFilter';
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

const NO_ADDRESSES: readonly Address[] = [];

/** The addresses that match the search and the filter, or none if the user has hidden addresses. */
export const selectMapModuleAddressesFiltered = createSelector(
  [
    selectMapModuleAddresses,
    selectAddressFilter,
    selectFormatKnownAddress,
    selectMapViewShowAddresses,
    selectMapModuleSearchTerm,
  ],
  (addresses, passesFilter, formatKnownAddress, showAddresses, searchTerm) => {
    if (!showAddresses) return NO_ADDRESSES;
    return searchAddresses(addresses.filter(passesFilter), searchTerm, formatKnownAddress);
  },
);

export const selectMapModuleAddressesIdsFiltered = createSelector(
  [selectMapModuleAddressesFiltered],
  (addresses) => addresses.map((address) => getAddressAddressId(address)),
);

/** Shown addresses out of all mappable ones: "3/10". */
export const selectMapModuleSearchAddressesCounter = (state: State): string =>
  getCounter(
    selectMapModuleAddressesFiltered(state).length,
    selectMapModuleAddresses(state).length,
  );
