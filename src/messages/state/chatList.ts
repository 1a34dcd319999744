import { createSelector, createStructuredSelector, weakMapMemoize } from 'reselect';
import { createSorter } from '@/core/ranking';
import { keepSameList } from '@/core/sameList';
import { createTextTest } from '@/core/search';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { type ChatRow, createChatRow, getChatRowSortKeys } from '../model/chatRows';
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

const getChatRow = weakMapMemoize(createChatRow);

const selectRows = createSelector(
  [selectConversations, selectTypeTest, selectLabels],
  (conversations, isShown, labels) =>
    conversations
      .map((conversation, index) => getChatRow(conversation, isShown, labels[index] ?? ''))
      .filter((row) => row !== undefined),
  keepSameList,
);

const selectSortedRows = createSelector(
  [selectRows, createSelector([selectSelectedSorting], getChatRowSortKeys)],
  createSorter<ChatRow>(),
  keepSameList,
);

/** The conversation list. A row keeps its identity until its conversation or label changes. */
export const selectMessagesModuleDataList = createSelector(
  [selectSortedRows, selectSelectedObjectIds, selectSearchTerm],
  (rows, objectIds, searchTerm) => {
    const chosen =
      objectIds.length > 0 ? rows.filter(({ objectId }) => objectIds.includes(objectId)) : rows;
    if (!searchTerm) return chosen;
    const matches = createTextTest(searchTerm);
    return chosen.filter(({ searchText }) => matches(searchText));
  },
  keepSameList,
);

/** The rows, with the choices that produced them; see `useListResult`. */
export const selectChatList = createStructuredSelector({
  query: createSelector(
    [selectSearchTerm, selectSelectedObjectIds, selectSelectedSorting, selectTypeTest],
    (...choices) => choices,
  ),
  rows: selectMessagesModuleDataList,
  searchTerm: selectSearchTerm,
});
