import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isSameList } from '@/core/sameList';
import { APP_STATES, selectAppNetworkIsConnected, selectAppState } from '@/core/state/app';
import type { State } from '@/core/types';
import type { TextMessage } from '@/vocabulary/messages';
import { isTextMessageMarkedAsUnread } from '../../model/textMessages';
import { selectMessagesModuleAutomaticallyMarkAsRead } from '../../state/messagesModule';
import { markTextMessagesAsRead, selectTextMessagesMarkStates } from '../../state/textMessages';

const READING_TIME = 1000;

/** A fifth of a message is enough to count as on screen: it may be much taller than the list. */
const VIEWABILITY = { itemVisiblePercentThreshold: 20 };

const selectCanMark = (state: State): boolean =>
  selectMessagesModuleAutomaticallyMarkAsRead(state) &&
  selectAppNetworkIsConnected(state) &&
  selectAppState(state) === APP_STATES.ACTIVE;

/** Marks unread messages once they have been on screen for a moment. Spread the result onto the list. */
export function useMarkVisibleAsRead(textMessages: readonly TextMessage[]) {
  const dispatch = useDispatch();
  const canMark = useSelector(selectCanMark);
  const isFocused = useIsFocused();
  const markStates = useSelector(selectTextMessagesMarkStates);
  // Indices, because the list reports nothing when a new message replaces another.
  const [visible, setVisible] = useState<readonly (number | null)[]>([]);

  const unread = textMessages.filter(
    (message, index) =>
      isTextMessageMarkedAsUnread(message) &&
      visible.includes(index) &&
      !markStates[message.textMessageId],
  );
  // Each message that has been marked changes the list, which must not restart the timer.
  const [next, setNext] = useState(unread);
  if (!isSameList(next, unread)) setNext(unread);

  useEffect(() => {
    if (!canMark || !isFocused || next.length === 0) return;
    const timer = setTimeout(() => dispatch(markTextMessagesAsRead(next, true)), READING_TIME);
    return () => clearTimeout(timer);
  }, [canMark, dispatch, isFocused, next]);

  return {
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: { index: number | null }[] }) =>
      setVisible(viewableItems.map(({ index }) => index)),
    viewabilityConfig: VIEWABILITY,
  };
}
