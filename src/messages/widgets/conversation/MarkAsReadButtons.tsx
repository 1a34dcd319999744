/*
 * Provides two buttons for marking messages as read by hand, one for a single message and one for
 * all unread messages among those given. Both dispatch the same action and disappear while the app
 * marks messages by itself.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { CheckmarkIcon } from '@/ui/icons/CheckmarkIcon';
import { MarkMessageAsReadIcon } from '@/ui/icons/MarkMessageAsReadIcon';
import type { TextMessage } from '@/vocabulary/messages';
import { isTextMessageMarkedAsUnread } from '../../model/textMessages';
import { selectMessagesModuleAutomaticallyMarkAsRead } from '../../state/messagesModule';
import {
  markTextMessagesAsRead,
  selectTextMessagesIsMarkingAllAsRead,
  selectTextMessagesMarkStates,
} from '../../state/textMessages';
import { MessageActionButton } from './MessageActionButton';

export function MessageMarkAsReadButtonConnected({ textMessage }: { textMessage: TextMessage }) {
  const dispatch = useDispatch();
  const isAutomatic = useSelector(selectMessagesModuleAutomaticallyMarkAsRead);
  // Selects a boolean, so changes to the marks of other messages do not render this button again.
  // A failed or refused mark is not busy, and the user can press again.
  const isBusy = useSelector(
    (state: State) => selectTextMessagesMarkStates(state)[textMessage.textMessageId] === 'pending',
  );
  // Has to stay below the hooks, which must run in the same order on every render.
  if (isAutomatic) return null;
  return (
    <MessageActionButton
      icon={CheckmarkIcon}
      isBusy={isBusy}
      labelKey="app_mark_as_read"
      onPress={() => dispatch(markTextMessagesAsRead([textMessage]))}
      testId="message-mark-as-read-button"
    />
  );
}

export function MessageMarkAllAsReadButtonConnected({
  textMessages,
}: {
  textMessages: readonly TextMessage[];
}) {
  const dispatch = useDispatch();
  const isAutomatic = useSelector(selectMessagesModuleAutomaticallyMarkAsRead);
  const isBusy = useSelector(selectTextMessagesIsMarkingAllAsRead);
  if (isAutomatic) return null;
  // Of five messages with two unread, just those two are dispatched. With none left, the button is
  // disabled.
  const unread = textMessages.filter(isTextMessageMarkedAsUnread);
  return (
    <MessageActionButton
      disabled={unread.length === 0}
      icon={MarkMessageAsReadIcon}
      isBusy={isBusy}
      labelKey="mdx_messages_actions_mark_all_read"
      onPress={() => dispatch(markTextMessagesAsRead(unread))}
      testId="message-mark-all-as-read-button"
    />
  );
}
