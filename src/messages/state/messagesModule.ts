import { createModuleState } from '@/core/resource/createModuleState';

/** How the user deals with his conversations. */
export const MESSAGES_MODULE_RESOURCE_NAME = 'messagesModule';

export interface MessagesModuleData {
  /** An open conversation marks its messages as read; otherwise the user does. */
  readonly automaticallyMarkAsRead: boolean;
}

const slice = createModuleState<MessagesModuleData>(MESSAGES_MODULE_RESOURCE_NAME, {
  automaticallyMarkAsRead: true,
});

export const messagesModuleReducer = slice.reducer;

export const TOGGLE_AUTOMATICALLY_MARK_AS_READ = slice.getType('automaticallyMarkAsRead');

export const toggleAutomaticallyMarkAsRead = slice.createToggle('automaticallyMarkAsRead');

export const selectMessagesModuleAutomaticallyMarkAsRead =
  slice.createSelect('automaticallyMarkAsRead');
