/*
 * Keeps the user's filter, search, sorting and tab choices for the drivers list and exposes them
 * as actions and selectors. One module filter owns the state, and the exports below are bound to
 * its fields. Some selectors normalise what is stored before others see it, so consumers should
 * read the tab and the sorting through them.
 */
import { createSelector } from 'reselect';
import { keepSameList } from '@/core/sameList';
import { getSelectedSorting } from '@/core/sorting';
import type { State } from '@/core/types';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import {
  DRIVERS_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
  INITIAL_CHOICES,
} from '../model/filterChoices';

const filter = createModuleFilter({
  name: 'driversSmartFilter',
  initialChoices: INITIAL_CHOICES,
  cache: { scope: 'user' },
});

export const driversSmartFilterSlice = filter.slice;

export const changeDriverGroupIds = filter.createListToggle('driverGroupIds');
export const changeDriverGroupSearchTerm = filter.createChange('driverGroupSearchTerm');
export const changeDriversSmartFilterFilter = filter.createFlagToggle('filters', 'CHANGE_FILTER');
export const changeDriversSmartFilterListAppearance = filter.createFlagToggle(
  'listAppearances',
  'CHANGE_LIST_APPEARANCE',
);
export const changeDriversSmartFilterSearchTerm = filter.createChange('searchTerm');
export const changeDriversSmartFilterSelectedSorting = filter.createSortingChange(
  DRIVERS_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
);
export const changeDriversSmartFilterSelectedTabId = filter.createChange('selectedTabId');
/**
 * Clears the chosen groups, the filter flags and the group search term, as these are not in
 * `keep`.
 */
export const resetDriversSmartFilter = filter.createReset({
  keep: ['listAppearances', 'searchTerm', 'selectedSorting', 'selectedTabId'],
});

export const selectDriversSmartFilterDriverGroupIds = filter.createSelect('driverGroupIds');
export const selectDriversSmartFilterDriverGroupSearchTerm =
  filter.createSelect('driverGroupSearchTerm');
export const selectDriversSmartFilterFilters = filter.createSelect('filters');
export const selectDriversSmartFilterListAppearances = filter.createSelect('listAppearances');
export const selectDriversSmartFilterSearchTerm = filter.createSelect('searchTerm');

const selectStoredTabId = filter.createSelect('selectedTabId');
/**
 * A stored value other than 'options' reads as 'filter', so an unexpected cached value still gives
 * a valid tab.
 */
export const selectDriversSmartFilterSelectedTabId = (state: State) =>
  selectStoredTabId(state) === 'options' ? 'options' : 'filter';

/**
 * Uses the same default order as the sorting change above, and the two must stay in step.
 */
export const selectDriversSmartFilterSelectedSorting = createSelector(
  [filter.createSelect('selectedSorting')],
  (selectedSorting) =>
    getSelectedSorting({ selectedSorting }, DRIVERS_SMART_FILTER_SORTINGS_DEFAULT_ORDER),
  keepSameList,
);

/** The search term does not count. */
export const selectDriversSmartFilterShowFilterActive = (state: State): boolean =>
  selectDriversSmartFilterDriverGroupIds(state).length > 0 ||
  Object.values(selectDriversSmartFilterFilters(state)).includes(true);

/**
 * On the 'options' tab the button stays inactive, even while a group is selected.
 */
export const selectDriversSmartFilterIsResetButtonActive = (state: State): boolean =>
  selectDriversSmartFilterSelectedTabId(state) === 'filter' &&
  selectDriversSmartFilterShowFilterActive(state);
