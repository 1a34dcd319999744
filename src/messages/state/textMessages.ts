/*
 * Defines the actions for sending messages and marking them as read, and the resource that holds
 * the messages. Its slice carries extra state beside the data: the progress of marking and whether
 * the last response was cut off. The handlers here react to responses and to the marking actions,
 * while `sendTextMessage` and `markTextMessagesAsRead` change nothing in this slice. Marks set to
 * `failed` last until the service responds again.
 */
import { defineAction } from '@/core/defineAction';
import { getArrayLength } from '@/core/lists';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { type TextMessage, textMessagePropType } from '@/vocabulary/messages';
import {
  FETCH_REQUEST_LIMIT,
  getTextMessageRequestQuery,
  isSameTextMessage,
} from '../model/textMessages';

export const sendTextMessage = defineAction(
  'textMessages/SEND_TEXT_MESSAGE_SAGA',
  (message: { objectId: string; messageText: string }) => ({ message }),
);
/** A failure shows a toast, unless the app marks the messages by itself. */
export const markTextMessagesAsRead = defineAction(
  'textMessages/MARK_TEXT_MESSAGES_AS_READ_SAGA',
  (textMessagesUnread: readonly TextMessage[], isAutomatic = false) => ({
    isAutomatic,
    textMessagesUnread,
  }),
);
export const markAllTextMessagesAsRead = defineAction(
  'textMessages/MARK_ALL_TEXT_MESSAGES_AS_READ_SAGA',
);
/**
 * Lowers the flag that `markAllTextMessagesAsRead` raises. No other handler here lowers it, so it
 * has to follow a failure too.
 */
export const isMarkedAllTextMessagesAsRead = defineAction(
  'textMessages/IS_MARKED_ALL_TEXT_MESSAGES_AS_READ',
);

/**
 * - `pending`: the request is running or waits for its turn.
 * - `failed`: worth another attempt once the service has responded again.
 * - `refused`: the service will not mark this message.
 */
export type MarkState = 'failed' | 'pending' | 'refused';

/** `undefined` for messages that have been marked. */
export const changeMarkState = defineAction(
  'textMessages/CHANGE_MARK_STATE',
  (textMessageIds: readonly string[], markState: MarkState | undefined) => ({
    markState,
    textMessageIds,
  }),
);

interface ExtraState {
  readonly isMarkingAllAsRead: boolean;
  /**
   * Set when a response reaches the request limit, since older messages may then be missing. A
   * response of exactly the limit counts as well.
   */
  readonly isTruncated: boolean;
  /**
   * Keyed by message id. No entry means that no marking is under way, or that it is done.
   */
  readonly markStates: Readonly<Partial<Record<string, MarkState>>>;
}

const extraState: ExtraState = { isMarkingAllAsRead: false, isTruncated: false, markStates: {} };

/**
 * Returns the same object if nothing has failed, so that a poll without news causes no new value.
 * { a: 'failed', b: 'pending' } becomes { b: 'pending' }; `refused` stays too.
 */
function withoutFailed(markStates: ExtraState['markStates']): ExtraState['markStates'] {
  const entries = Object.entries(markStates);
  const kept = entries.filter(([, markState]) => markState !== 'failed');
  return kept.length === entries.length ? markStates : Object.fromEntries(kept);
}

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
  preventPatchAdd: true,
  isUnchanged: isSameTextMessage,
  extraState,
  transient: ['isMarkingAllAsRead', 'markStates'],
  // Both `receive` and `notModified` show that the service has responded, so both clear the failed
  // marks. `notModified` brings no body and leaves `isTruncated` as it was.
  handlers: (on, { notModified, receive }) => [
    on(receive, (slice, { body }) => ({
      ...slice,
      isTruncated: getArrayLength(body) >= FETCH_REQUEST_LIMIT,
      markStates: withoutFailed(slice.markStates),
    })),
    on(notModified, (slice) => ({ ...slice, markStates: withoutFailed(slice.markStates) })),
    on(markAllTextMessagesAsRead, (slice) => ({ ...slice, isMarkingAllAsRead: true })),
    on(isMarkedAllTextMessagesAsRead, (slice) => ({ ...slice, isMarkingAllAsRead: false })),
    on(changeMarkState, (slice, { markState, textMessageIds }) => {
      // The copy lets the loop set and delete entries without touching the previous state.
      const markStates = { ...slice.markStates };
      for (const id of textMessageIds) {
        if (markState) markStates[id] = markState;
        else delete markStates[id];
      }
      return { ...slice, markStates };
    }),
  ],
});

export const {
  request: requestTextMessages,
  refresh: refreshTextMessages,
  selectData: selectTextMessagesData,
} = textMessagesResource;

export const selectTextMessagesIsMarkingAllAsRead = (state: State) =>
  textMessagesResource.select(state).isMarkingAllAsRead;
export const selectTextMessagesIsTruncated = (state: State) =>
  textMessagesResource.select(state).isTruncated;
export const selectTextMessagesMarkStates = (state: State) =>
  textMessagesResource.select(state).markStates;
