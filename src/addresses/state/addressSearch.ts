/*
 * Adapts the general list search to addresses. A caller gives a selector for the addresses and, if
 * need be, one for the text to match; the result offers a selector factory for the matches and a
 * prepare function for use before typing starts. Each search term is stripped of address
 * punctuation on its way in.
 */
import { createSelector } from 'reselect';
import { createListSearch, type GetText } from '@/core/listSearch';
import { keepLast } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import { isValidPosition } from '@/vocabulary/positions';
import type { Address } from '../model/addresses';
import { getDestinationSearchText } from '../model/destinations';
import { getShownText, toAddressSearchTerm } from '../model/searchAddresses';
import { selectAddressesListSorted } from './addresses';

/**
 * The function does the same after each revision, but it is a new one, so texts kept for the old
 * function are not mistaken for current ones.
 */
const selectGetShownText = createSelector(
  [selectIntlRevision],
  (_revision) => (address: Address) => getShownText(address),
  keepLast,
);

/** Creates the search for a list of addresses; by default it matches what their rows show. */
export function createAddressSearch(
  selectAddresses: (state: State) => readonly Address[],
  selectGetText: (state: State) => GetText<Address> = selectGetShownText,
) {
  const { createSelectMatches, prepare } = createListSearch(selectAddresses, selectGetText);
  return {
    createSelectMatches: (selectSearchTerm: (state: State) => string) =>
      createSelectMatches((state) => toAddressSearchTerm(selectSearchTerm(state))),
    prepare,
  };
}

/** Only an address with a position can be a destination. */
export const destinationSearch = createAddressSearch(
  createSelector([selectAddressesListSorted], (addresses) =>
    addresses.filter(({ position }) => isValidPosition(position)),
  ),
  () => getDestinationSearchText,
);
