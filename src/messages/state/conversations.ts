import { createSelector, lruMemoize } from 'reselect';
import { selectJoinedStatus } from '@/core/resource/loadStatus';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectObjectsObjectIds } from '@/objects/state/enrichedObjects';
import { objectsResource } from '@/objects/state/objects';
import { type Conversation, createGroupByObjectId } from '../model/conversations';
import { selectTextMessagesData, textMessagesResource } from './textMessages';
import { selectTypeTest } from './textMessagesSmartFilter';

const groupByObjectId = createGroupByObjectId();

const selectTextMessagesByObjectId = createSelector(
  [selectTextMessagesData],
  (messages) => groupByObjectId(Object.values(messages)),
  { memoize: lruMemoize },
);

/** The conversations with the vehicles that the user may see, in the order of the fleet. */
export const selectConversations = createSelector(
  [selectTextMessagesByObjectId, selectObjectsObjectIds],
  (byObjectId, objectIds) => {
    const conversations: Conversation[] = [];
    for (const objectId of objectIds) {
      const conversation = byObjectId.get(objectId);
      if (conversation) conversations.push(conversation);
    }
    return conversations;
  },
  keepSameList,
);

/** Only what a conversation shows: the user could never mark any other message as read. */
export const selectTextMessagesUnread = (state: State) =>
  selectConversations(state).flatMap(({ unread }) => unread);

export const selectTextMessagesUnreadAmount = createSelector(
  [selectConversations],
  (conversations) => conversations.reduce((sum, { unread }) => sum + unread.length, 0),
);

/** A vehicle's messages that pass the type filter, newest first. */
export const createSelectMessagesModuleDetailsList = (objectId: string) =>
  createSelector(
    [selectConversations, selectTypeTest],
    (conversations, isShown) =>
      conversations.find((each) => each.objectId === objectId)?.messages.filter(isShown) ?? [],
    keepSameList,
  );

/** Conversations need both the messages and the fleet. */
export const selectConversationsLoadStatus = (state: State) =>
  selectJoinedStatus(state, [objectsResource], textMessagesResource);
