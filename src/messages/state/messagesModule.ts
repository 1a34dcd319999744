import { createModuleState } from '@/core/resource/createModuleState';

export interface MessagesModuleData {
  /** Opening a conversation marks its messages as read. */
  readonly automaticallyMarkAsRead: boolean;
}

/** The user's preferences for conversations. */
const messagesModule = createModuleState<MessagesModuleData>({
  name: 'messagesModule',
  initialData: {
    automaticallyMarkAsRead: true,
  },
  cache: { scope: 'user' },
});

export const messagesModuleSlice = messagesModule.slice;

export const toggleAutomaticallyMarkAsRead = messagesModule.createToggle('automaticallyMarkAsRead');

export const selectMessagesModuleAutomaticallyMarkAsRead =
  messagesModule.createSelect('automaticallyMarkAsRead');
