/*
 * Turns the conversations into the rows of the list through a chain of memoized selectors.
 * Conversations, type test and labels give the rows, which are then sorted, narrowed to the chosen
 * vehicles and searched. Each step reads the result of the one before it, so a changed search term
 * leaves the sorted rows as they are.
 */
import { createSelector, createStructuredSelector, weakMapMemoize } from 'reselect';
import { createListSearch } from '@/core/listSearch';
import { createSorter } from '@/core/ranking';
import { keepSameList } from '@/core/sameList';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import {
  type ChatRow,
  createChatRow,
  getChatRowSearchText,
  getChatRowSortKeys,
} from '../model/chatRows';
import { selectConversations } from './conversations';
import {
  selectSearchTerm,
  selectSelectedObjectIds,
  selectSelectedSorting,
  selectTypeTest,
} from './textMessagesSmartFilter';

// The only step that live changes of the fleet rerun.
const selectLabels = createSelector(
  [selectConversations, selectObjectsData],
  (conversations, objects) => conversations.map(({ objectId }) => objects[objectId]?.label ?? ''),
  keepSameList,
);

/**
 * Caches by conversation, type test and label, so the same three give the identical row object.
 * That works only while `selectTypeTest` returns the same function.
 */
const getChatRow = weakMapMemoize(createChatRow);

/**
 * Labels are matched by index, so rows that come out as `undefined` may be dropped only after the
 * map.
 */
const selectRows = createSelector(
  [selectConversations, selectTypeTest, selectLabels],
  (conversations, isShown, labels) =>
    conversations
      .map((conversation, index) => getChatRow(conversation, isShown, labels[index] ?? ''))
      .filter((row) => row !== undefined),
  keepSameList,
);

/**
 * The inner selector recomputes the sort keys only when the chosen sorting changes.
 */
const selectSortedRows = createSelector(
  [selectRows, createSelector([selectSelectedSorting], getChatRowSortKeys)],
  createSorter<ChatRow>(),
  keepSameList,
);

/**
 * Keeps the sorted order: rows a, b, c with the choice [c, a] give a, c.
 */
const selectChosenRows = createSelector(
  [selectSortedRows, selectSelectedObjectIds],
  (rows, objectIds) =>
    objectIds.length > 0 ? rows.filter(({ objectId }) => objectIds.includes(objectId)) : rows,
);

const search = createListSearch(selectChosenRows, () => getChatRowSearchText);

export const prepareChatListSearch = search.prepare;

/** The conversation list. A row keeps its identity until its conversation or label changes. */
export const selectMessagesModuleDataList = search.createSelectMatches(selectSearchTerm);

/** The rows, with the choices that produced them; see `useListResult`. */
export const selectChatList = createStructuredSelector({
  query: createSelector(
    [selectSearchTerm, selectSelectedObjectIds, selectSelectedSorting, selectTypeTest],
    (...choices) => choices,
  ),
  rows: selectMessagesModuleDataList,
  searchTerm: selectSearchTerm,
});
