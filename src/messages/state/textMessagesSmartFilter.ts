/*
 * Holds what the user has chosen for the conversation list: type filters, vehicles, sorting,
 * search terms and the tab of the filter. The choices are cached per user. Actions change one
 * choice at a time or reset them, and selectors hand them on, two of them in a derived form: the
 * sorting and the type test.
 */
import { createSelector } from 'reselect';
import { getSelectedSorting } from '@/core/sorting';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import {
  createTypeTest,
  TEXT_MESSAGES_SMART_FILTER_SORTINGS_DEFAULT_ORDER as DEFAULT_ORDER,
  type MessageTypeFilters,
} from '../model/chatRows';

interface TextMessagesFilter {
  readonly filters: MessageTypeFilters;
  /** Searches the filter's vehicle picker. */
  readonly objectsSearchTerm: string;
  /** Searches the conversations, and the vehicles for a new one. */
  readonly searchTerm: string;
  /** Empty for all vehicles. */
  readonly selectedObjectIds: readonly string[];
  readonly selectedSorting: readonly string[];
  /**
   * Like the sorting, ignored by both checks at the end, because it hides no message.
   */
  readonly selectedTabId: 'filter' | 'options';
}

const filter = createModuleFilter<TextMessagesFilter>({
  name: 'textMessagesSmartFilter',
  initialChoices: {
    filters: {},
    objectsSearchTerm: '',
    searchTerm: '',
    selectedObjectIds: [],
    selectedSorting: DEFAULT_ORDER,
    selectedTabId: 'filter',
  },
  cache: { scope: 'user' },
});

export const textMessagesSmartFilterSlice = filter.slice;

export const changeFilters = filter.createFlagToggle('filters', 'CHANGE_FILTER');
export const changeObjectsSearchTerm = filter.createChange('objectsSearchTerm');
export const changeSearchTerm = filter.createChange('searchTerm');
export const changeSelectedObjectIds = filter.createListToggle('selectedObjectIds');
export const changeSelectedSorting = filter.createSortingChange(DEFAULT_ORDER);
export const changeSelectedTabId = filter.createChange('selectedTabId');
export const resetTextMessagesSmartFilter = filter.createReset();

export const selectFilters = filter.createSelect('filters');
export const selectObjectsSearchTerm = filter.createSelect('objectsSearchTerm');
export const selectSearchTerm = filter.createSelect('searchTerm');
export const selectSelectedObjectIds = filter.createSelect('selectedObjectIds');
export const selectSelectedTabId = filter.createSelect('selectedTabId');

/**
 * Memoized, so that the sort keys of the chat list are not rebuilt while the stored sorting stays
 * the same.
 */
export const selectSelectedSorting = createSelector(
  [filter.createSelect('selectedSorting')],
  (selectedSorting) => getSelectedSorting({ selectedSorting }, DEFAULT_ORDER),
);
/**
 * Returns a function, and its identity matters: the chat rows are cached by it. A new function on
 * each call would rebuild them all.
 */
export const selectTypeTest = createSelector([selectFilters], createTypeTest);

/** Whether no message is hidden by a filter or a search. */
export const selectIsInitial = filter.createSelectIsInitial({
  ignore: ['selectedSorting', 'selectedTabId'],
});
/**
 * Also ignores the search terms. With a search for "van" and no filter, `selectIsInitial` is
 * false, while this is true.
 */
export const selectHasNothingToReset = filter.createSelectIsInitial({
  ignore: ['objectsSearchTerm', 'searchTerm', 'selectedSorting', 'selectedTabId'],
});
