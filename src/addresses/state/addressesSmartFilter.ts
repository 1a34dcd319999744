import { createSelector } from 'reselect';
import { selectHasViewAddressGroupControlFlag } from '@/account/state/permissions';
import { getCounter, insertArrayIf } from '@/core/lists';
import { selectJoinedStatus } from '@/core/resource/loadStatus';
import { keepSameList } from '@/core/sameList';
import { createTextTest } from '@/core/search';
import type { State } from '@/core/types';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import { type AddressCriteria, createAddressFilter } from '../model/filterAddresses';
import { addressesResource, selectAddressesListSorted } from './addresses';
import { addressGroupAddressesResource } from './addressGroupAddresses';
import { createAddressSearch } from './addressSearch';
import { selectAddressGroupIdsByAddressId, selectAddressGroupsDataList } from './groupedAddresses';

interface AddressChoices extends AddressCriteria {
  readonly addressGroupSearchTerm: string;
  /** Only the list uses this; the map has a search term of its own. */
  readonly searchTerm: string;
}

const filter = createModuleFilter<AddressChoices>({
  name: 'addressesSmartFilter',
  moduleNames: ['addresses', 'map'],
  initialChoices: {
    addressGroupIds: [],
    addressGroupSearchTerm: '',
    colors: [],
    searchTerm: '',
    visibleOnMap: false,
  },
  cache: { scope: 'user' },
});

export const addressesSmartFilterSlice = filter.slice;

export const changeAddressSmartFilterSearchTerm = filter.createChange('searchTerm');
export const changeAddressSmartFilterColor = filter.createListToggle('colors', 'CHANGE_COLOR');
export const changeAddressGroupId = filter.createListToggle('addressGroupIds');
export const changeAddressGroupSearchTerm = filter.createChange('addressGroupSearchTerm');
export const toggleAddressVisibleOnMap = filter.createToggle(
  'visibleOnMap',
  'TOGGLE_ADDRESS_VISIBLE_ON_MAP',
);
export const resetAddressesSmartFilter = filter.createReset();

export const selectAddressesSmartFilterData = filter.selectChoices;
export const selectAddressesSmartFilterSearchTerm = filter.createSelect('searchTerm');
export const selectAddressesSmartFilterColors = filter.createSelect('colors');
export const selectAddressesSmartFilterAddressGroupIds = filter.createSelect('addressGroupIds');
export const selectAddressesSmartFilterAddressGroupSearchTerm =
  filter.createSelect('addressGroupSearchTerm');
export const selectAddressesSmartFilterVisibleOnMap = filter.createSelect('visibleOnMap');

const selectHasNoCriteria = filter.createSelectIsInitial({
  ignore: ['addressGroupSearchTerm', 'searchTerm'],
});

/** Ignores the search terms, although a reset clears them too. */
export const selectAddressesSmartFilterIsResetButtonActive = (state: State): boolean =>
  !selectHasNoCriteria(state);

export const selectAddressesSmartFilterShowFilterActive = (state: State): boolean =>
  !selectHasNoCriteria(state) || selectAddressesSmartFilterSearchTerm(state) !== '';

const NO_GROUPS: readonly string[] = [];

const selectGroupIds = (state: State) =>
  selectHasViewAddressGroupControlFlag(state)
    ? selectAddressesSmartFilterAddressGroupIds(state)
    : NO_GROUPS;

/** What the filter tests, besides the addresses themselves. */
const selectFilterResources = (state: State) =>
  insertArrayIf(selectGroupIds(state).length > 0, addressGroupAddressesResource);

/** The status of the filtered addresses. */
export const selectAddressesListStatus = (state: State) =>
  selectJoinedStatus(state, selectFilterResources(state), addressesResource);

/** The current module's filter as a predicate, without the search. */
export const selectAddressFilter = createSelector(
  [
    selectGroupIds,
    selectAddressesSmartFilterColors,
    selectAddressesSmartFilterVisibleOnMap,
    selectAddressGroupIdsByAddressId,
    (state: State) => selectJoinedStatus(state, selectFilterResources(state)) === 'loaded',
  ],
  (addressGroupIds, colors, visibleOnMap, groupIdsByAddressId, isLoaded) =>
    isLoaded
      ? createAddressFilter({ addressGroupIds, colors, visibleOnMap }, groupIdsByAddressId)
      : () => false,
);

const search = createAddressSearch(selectAddressesListSorted);

export const prepareAddressesSearch = search.prepare;

/** The addresses that match the filter and the search, sorted by name. */
export const selectAddressesListIds = createSelector(
  [search.createSelectMatches(selectAddressesSmartFilterSearchTerm), selectAddressFilter],
  (addresses, passesFilter) =>
    addresses.filter(passesFilter).map(({ addressId }) => addressId ?? ''),
  keepSameList,
);

/** Matching addresses out of all: "12/40". */
export const selectAddressesSmartFilterAddressCount = (state: State): string =>
  getCounter(selectAddressesListIds(state).length, selectAddressesListSorted(state).length);

/** The groups that match the group picker's search. */
export const selectAddressesSmartFilterAddressGroups = createSelector(
  [selectAddressGroupsDataList, selectAddressesSmartFilterAddressGroupSearchTerm],
  (groups, searchTerm) => {
    const matches = createTextTest(searchTerm);
    return groups.filter(({ addressGroupName }) => matches(addressGroupName ?? ''));
  },
);
