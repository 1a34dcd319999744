import { createSelector } from 'reselect';
import { defineAction } from '@/core/defineAction';
import type { Records } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { selectObjectsObjectIds } from '@/objects/state/enrichedObjects';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import type { TextMessage } from '@/vocabulary/messages';
import { textMessagePropType } from '@/vocabulary/messages';
import {
  getObjectIdFromTextMessage,
  getTextMessageRequestQuery,
  isHexConfigText,
  isTextMessageMarkedAsUnread,
} from '../model/textMessages';

export const markTextMessageAsRead = defineAction(
  'textMessages/MARK_TEXT_MESSAGE_AS_READ_SAGA',
  (textMessageId: string) => ({ textMessageId }),
);
export const markTextMessagesAsRead = defineAction(
  'textMessages/MARK_TEXT_MESSAGES_AS_READ_SAGA',
  (textMessagesUnread: readonly TextMessage[]) => ({ textMessagesUnread }),
);
export const markAllTextMessagesAsRead = defineAction(
  'textMessages/MARK_ALL_TEXT_MESSAGES_AS_READ_SAGA',
);
export const sendTextMessage = defineAction(
  'textMessages/SEND_TEXT_MESSAGE_SAGA',
  (message: { objectId: string; messageText: string }) => ({ message }),
);
export const isMarkingTextMessageAsRead = defineAction(
  'textMessages/IS_MARKING_TEXT_MESSAGE_AS_READ',
  (textMessageId: string) => ({ textMessageId }),
);
export const isMarkedTextMessageAsRead = defineAction(
  'textMessages/IS_MARKED_TEXT_MESSAGE_AS_READ',
  (textMessageId: string) => ({ textMessageId }),
);
export const isMarkingAllTextMessagesAsRead = defineAction(
  'textMessages/IS_MARKING_ALL_TEXT_MESSAGES_AS_READ',
);
export const isMarkedAllTextMessagesAsRead = defineAction(
  'textMessages/IS_MARKED_ALL_TEXT_MESSAGES_AS_READ',
);

interface MarkingState {
  readonly isMarkingAllAsRead: boolean;
  /** The ids of the messages that are being marked as read. */
  readonly isMarkingAsRead: readonly string[];
}
const INITIAL_MARKING_STATE: MarkingState = { isMarkingAllAsRead: false, isMarkingAsRead: [] };

/** Recent messages between the account's users and its vehicles. */
export const textMessagesResource = defineResource({
  name: 'textMessages',
  key: 'textMessageId',
  schema: textMessagePropType,
  route: ROUTES.TEXT_MESSAGES,
  query: getTextMessageRequestQuery,
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
  poll: { interval: 10_000, modules: ['map', 'messages', 'more', 'objects', 'orders'] },
  extraState: INITIAL_MARKING_STATE,
  transient: ['isMarkingAllAsRead', 'isMarkingAsRead'],
  handlers: (on) => [
    on(isMarkingAllTextMessagesAsRead, (slice) => ({ ...slice, isMarkingAllAsRead: true })),
    on(isMarkedAllTextMessagesAsRead, (slice) => ({ ...slice, isMarkingAllAsRead: false })),
    on(isMarkingTextMessageAsRead, (slice, { textMessageId }) => ({
      ...slice,
      isMarkingAsRead: [...new Set([...slice.isMarkingAsRead, textMessageId])],
    })),
    on(isMarkedTextMessageAsRead, (slice, { textMessageId }) => ({
      ...slice,
      isMarkingAsRead: slice.isMarkingAsRead.filter((id) => id !== textMessageId),
    })),
  ],
});

export const {
  request: requestTextMessages,
  refresh: refreshTextMessages,
  schedule: scheduleTextMessages,
  selectData: selectTextMessagesData,
  selectIsFetching: selectTextMessagesIsFetching,
  selectIsInitialState: selectTextMessagesIsInitialState,
} = textMessagesResource;

export const selectTextMessagesIsMarkingAsRead = (state: State) =>
  textMessagesResource.select(state).isMarkingAsRead;
export const selectTextMessagesIsMarkingAllAsRead = (state: State) =>
  textMessagesResource.select(state).isMarkingAllAsRead;

export const createSelectTextMessageByTextMessageId =
  (textMessageId: string) =>
  (state: State): TextMessage | undefined =>
    selectTextMessagesData(state)[textMessageId];

/** The conversation with each vehicle that the user may see. */
export const selectTextMessagesbyObjectId = createSelector(
  [selectTextMessagesData, selectObjectsObjectIds],
  (messages, objectIds): Records<readonly TextMessage[]> => {
    const visible = new Set(objectIds);
    const conversations: Record<string, TextMessage[]> = {};
    for (const message of Object.values(messages)) {
      const objectId = getObjectIdFromTextMessage(message);
      if (!visible.has(objectId) || isHexConfigText(message)) continue;
      conversations[objectId] ??= [];
      conversations[objectId].push(message);
    }
    return conversations;
  },
);

/** Unread messages from vehicles, including those that the lists hide. */
export const selectTextMessagesUnread = createSelector(
  [selectTextMessagesData],
  (messages): Records<TextMessage> =>
    Object.fromEntries(
      Object.entries(messages).filter(([, message]) => isTextMessageMarkedAsUnread(message)),
    ),
);

export const selectTextMessagesUnreadAmount = createSelector(
  [selectTextMessagesUnread],
  (messages) => Object.keys(messages).length,
);

/** Has an entry only for vehicles with unread messages. */
export const selectTextMessagesUnreadAmountsByObjectId = createSelector(
  [selectTextMessagesUnread],
  (messages): Records<number> => {
    const amounts: Record<string, number> = {};
    for (const message of Object.values(messages)) {
      const objectId = getObjectIdFromTextMessage(message);
      amounts[objectId] = (amounts[objectId] ?? 0) + 1;
    }
    return amounts;
  },
);
