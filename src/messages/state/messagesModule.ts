/*
 * Keeps the state of the messages module that is not message data: the open conversation, the
 * unsent drafts, the sends in progress and the setting for marking as read. Actions replace parts
 * of this state, and selectors read it back, with a default for a vehicle that has no entry.
 */
import { createModuleState } from '@/core/createModuleState';
import { omit, type Records } from '@/core/records';
import type { State } from '@/core/types';

interface MessagesModuleData {
  /** Opening a conversation marks its messages as read. */
  readonly automaticallyMarkAsRead: boolean;
  /** The unsent text for each vehicle. */
  readonly drafts: Records<string>;
  /** The vehicle whose conversation is open. */
  readonly selectedObjectId: string;
  /** Whether a vehicle's draft is being sent. */
  readonly sending: Records<boolean>;
}

/**
 * `sending` is left out of the stored copy. Otherwise a vehicle could come back as sending after a
 * restart, with no request left to end it.
 */
const messagesModule = createModuleState<MessagesModuleData>({
  name: 'messagesModule',
  initialData: { automaticallyMarkAsRead: true, drafts: {}, selectedObjectId: '', sending: {} },
  cache: { scope: 'user', toStored: ({ data }) => ({ data: omit(data, 'sending') }) },
});

export const messagesModuleSlice = messagesModule.slice;

export const toggleAutomaticallyMarkAsRead = messagesModule.createToggle('automaticallyMarkAsRead');
export const changeMessageModuleSelectedObjectId = messagesModule.createChange('selectedObjectId');
/**
 * The empty string stands for no open conversation, as in the initial data.
 */
export const resetMessagesModuleSelectedObjectId = () => changeMessageModuleSelectedObjectId('');

/**
 * An empty text removes the entry: { a: 'hi' } becomes {} when the text for a is cleared.
 */
export const changeMessageModuleText = messagesModule.createAction(
  'CHANGE_MESSAGE_TEXT',
  (messageText: string, objectId: string) => ({ messageText, objectId }),
  ({ drafts }, { messageText, objectId }) => ({
    drafts: messageText ? { ...drafts, [objectId]: messageText } : omit(drafts, objectId),
  }),
);
/**
 * The end of a send is stored as `false`; the key stays.
 */
export const changeMessageModuleIsSending = messagesModule.createAction(
  'CHANGE_MESSAGE_STATUS',
  (isSending: boolean, objectId: string) => ({ isSending, objectId }),
  ({ sending }, { isSending, objectId }) => ({ sending: { ...sending, [objectId]: isSending } }),
);

export const selectMessagesModuleAutomaticallyMarkAsRead =
  messagesModule.createSelect('automaticallyMarkAsRead');
export const selectMessagesModuleSelectedObjectId = messagesModule.createSelect('selectedObjectId');

export const createSelectMessagesModuleMessageText = (objectId: string) => (state: State) =>
  messagesModuleSlice.select(state).data.drafts[objectId] ?? '';
export const createSelectMessagesModuleMessageStatusSending =
  (objectId: string) => (state: State) =>
    messagesModuleSlice.select(state).data.sending[objectId] ?? false;
