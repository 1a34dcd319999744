import { createSelector } from 'reselect';
import {
  getAddressAddressId,
  getAddressPosition,
  getAddressVisible,
} from '@/addresses/model/addresses';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import {
  type EnhancedAddress,
  selectAddressesDataEnhanced,
} from '@/addresses/state/groupedAddresses';
import { getCounter } from '@/core/lists';
import { createTextTest } from '@/core/search';
import type { State } from '@/core/types';
import { isValidPosition } from '@/vocabulary/positions';
import { selectMapModuleSearchTerm } from './mapModule';
import { selectMapViewShowAddresses } from './mapView';

/** The visible addresses that have a valid position. */
export const selectMapModuleAddresses = createSelector([selectAddressesDataEnhanced], (addresses) =>
  addresses.filter(
    (address) => getAddressVisible(address) && isValidPosition(getAddressPosition(address)),
  ),
);

const NO_ADDRESSES: readonly EnhancedAddress[] = [];

/** The addresses that match the search, or none if the user has hidden addresses. */
export const selectMapModuleAddressesFiltered = createSelector(
  [
    selectMapModuleAddresses,
    selectFormatKnownAddress,
    selectMapViewShowAddresses,
    selectMapModuleSearchTerm,
  ],
  (addresses, formatKnownAddress, showAddresses, searchTerm) => {
    if (!showAddresses) return NO_ADDRESSES;
    const isFound = createTextTest(searchTerm);
    return addresses.filter(({ addressId }) => isFound(formatKnownAddress(addressId)));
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
