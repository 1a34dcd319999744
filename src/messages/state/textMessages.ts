import { createSelector } from 'reselect';
import type { SliceReducer } from '@/core/reducers';
import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import { INITIAL_STATE, type Records, type ResourceState } from '@/core/resource/resourceState';
import { createSelectorForResource, createSelectors } from '@/core/resource/selectors';
import { rehydrateAppUserState } from '@/core/state/app';
import type { State } from '@/core/types';
import { selectObjectsObjectIds } from '@/objects/state/enrichedObjects';
import type { TextMessage } from '@/vocabulary/messages';
import {
  getObjectIdFromTextMessage,
  isHexConfigText,
  isTextMessageMarkedAsUnread,
} from '../model/textMessages';

/** What the account's users and its vehicles have written to each other lately. */
export const TEXT_MESSAGES_RESOURCE_NAME = 'textMessages';
export const TEXT_MESSAGES_RESOURCE_KEY = 'textMessageId';

export interface TextMessagesState extends ResourceState<Records<TextMessage>> {
  readonly isMarkingAllAsRead: boolean;
  /** The messages that are being marked as read. */
  readonly isMarkingAsRead: readonly string[];
}

export const INITIAL_TEXT_MESSAGES_STATE: TextMessagesState = {
  ...INITIAL_STATE,
  isMarkingAllAsRead: false,
  isMarkingAsRead: [],
};

export const MARK_TEXT_MESSAGE_AS_READ_SAGA = 'textMessages/MARK_TEXT_MESSAGE_AS_READ_SAGA';
export const MARK_TEXT_MESSAGES_AS_READ_SAGA = 'textMessages/MARK_TEXT_MESSAGES_AS_READ_SAGA';
export const MARK_ALL_TEXT_MESSAGES_AS_READ_SAGA =
  'textMessages/MARK_ALL_TEXT_MESSAGES_AS_READ_SAGA';
export const SEND_TEXT_MESSAGE_SAGA = 'textMessages/SEND_TEXT_MESSAGE_SAGA';
export const IS_MARKING_TEXT_MESSAGE_AS_READ = 'textMessages/IS_MARKING_TEXT_MESSAGE_AS_READ';
export const IS_MARKED_TEXT_MESSAGE_AS_READ = 'textMessages/IS_MARKED_TEXT_MESSAGE_AS_READ';
export const IS_MARKING_ALL_TEXT_MESSAGES_AS_READ =
  'textMessages/IS_MARKING_ALL_TEXT_MESSAGES_AS_READ';
export const IS_MARKED_ALL_TEXT_MESSAGES_AS_READ =
  'textMessages/IS_MARKED_ALL_TEXT_MESSAGES_AS_READ';

export const {
  requestAction: requestTextMessages,
  refreshAction: refreshTextMessages,
  scheduleAction: scheduleTextMessages,
} = createActions({ resourceName: TEXT_MESSAGES_RESOURCE_NAME });

export const markTextMessageAsRead = (textMessageId: string) => ({
  type: MARK_TEXT_MESSAGE_AS_READ_SAGA,
  textMessageId,
});
export const markTextMessagesAsRead = (textMessagesUnread: readonly TextMessage[]) => ({
  type: MARK_TEXT_MESSAGES_AS_READ_SAGA,
  textMessagesUnread,
});
export const markAllTextMessagesAsRead = () => ({ type: MARK_ALL_TEXT_MESSAGES_AS_READ_SAGA });
export const sendTextMessage = (message: { objectId: string; messageText: string }) => ({
  type: SEND_TEXT_MESSAGE_SAGA,
  message,
});
export const isMarkingTextMessageAsRead = (textMessageId: string) => ({
  type: IS_MARKING_TEXT_MESSAGE_AS_READ,
  textMessageId,
});
export const isMarkedTextMessageAsRead = (textMessageId: string) => ({
  type: IS_MARKED_TEXT_MESSAGE_AS_READ,
  textMessageId,
});
export const isMarkingAllTextMessagesAsRead = () => ({
  type: IS_MARKING_ALL_TEXT_MESSAGES_AS_READ,
});
export const isMarkedAllTextMessagesAsRead = () => ({ type: IS_MARKED_ALL_TEXT_MESSAGES_AS_READ });

const reduceResource = createReducer<Records<TextMessage>>({
  resourceName: TEXT_MESSAGES_RESOURCE_NAME,
  resourceKey: TEXT_MESSAGES_RESOURCE_KEY,
  initialState: INITIAL_TEXT_MESSAGES_STATE,
});

export const handleTextMessages: SliceReducer<TextMessagesState> = (
  state = INITIAL_TEXT_MESSAGES_STATE,
  action,
) => {
  const others = () => state.isMarkingAsRead.filter((id) => id !== action.textMessageId);
  switch (action.type) {
    case IS_MARKING_ALL_TEXT_MESSAGES_AS_READ:
      return { ...state, isMarkingAllAsRead: true };
    case IS_MARKED_ALL_TEXT_MESSAGES_AS_READ:
      return { ...state, isMarkingAllAsRead: false };
    case IS_MARKING_TEXT_MESSAGE_AS_READ:
      return { ...state, isMarkingAsRead: [...others(), action.textMessageId as string] };
    case IS_MARKED_TEXT_MESSAGE_AS_READ:
      return { ...state, isMarkingAsRead: others() };
    case rehydrateAppUserState.type:
      // What an app that was ended had begun is not going on.
      return { ...state, isMarkingAllAsRead: false, isMarkingAsRead: [] };
    default: {
      const next = reduceResource(state, action);
      return next === state ? state : { ...state, ...next };
    }
  }
};
export const textMessagesReducer = { [TEXT_MESSAGES_RESOURCE_NAME]: handleTextMessages };

export const {
  selectorForResourceData: selectTextMessagesData,
  selectorForResourceIsFetching: selectTextMessagesIsFetching,
  selectorForResourceIsInitialState: selectTextMessagesIsInitialState,
} = createSelectors<Records<TextMessage>>({ resourceName: TEXT_MESSAGES_RESOURCE_NAME });

const selectField = <Key extends keyof TextMessagesState>(key: Key) =>
  createSelectorForResource(TEXT_MESSAGES_RESOURCE_NAME, INITIAL_TEXT_MESSAGES_STATE, key);
export const selectTextMessagesIsMarkingAsRead = selectField('isMarkingAsRead');
export const selectTextMessagesIsMarkingAllAsRead = selectField('isMarkingAllAsRead');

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

/** What vehicles wrote and nobody has read, also those that the lists do not show. */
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

/** The same for each vehicle that has any. */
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
