import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { APP_STATES, selectAppNetworkIsConnected, selectAppState } from '@/core/state/app';
import type { State } from '@/core/types';
import type { TextMessage } from '@/vocabulary/messages';
import { isTextMessageMarkedAsUnread } from '../../model/textMessages';
import { selectMessagesModuleAutomaticallyMarkAsRead } from '../../state/messagesModule';
import { markTextMessagesAsRead, selectTextMessagesMarkStates } from '../../state/textMessages';

const READING_TIME = 1000;

/** A message is on screen if all of it shows, or if it fills a tenth of the list. */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 10 };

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

  useEffect(() => {
    if (!canMark || !isFocused) return;
    const unread = textMessages.filter(
      (message, index) =>
        isTextMessageMarkedAsUnread(message) &&
        visible.includes(index) &&
        !markStates[message.textMessageId],
    );
    if (unread.length === 0) return;
    const timer = setTimeout(() => dispatch(markTextMessagesAsRead(unread, true)), READING_TIME);
    return () => clearTimeout(timer);
  }, [canMark, dispatch, isFocused, markStates, textMessages, visible]);

  return {
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: { index: number | null }[] }) =>
      setVisible(viewableItems.map(({ index }) => index)),
    viewabilityConfig: VIEWABILITY,
  };
}
