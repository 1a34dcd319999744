/*
 * Shows the messages of one conversation, or a placeholder with a way to refresh when there are
 * none. The filled list is inverted: the first message, the newest, sits at the bottom at offset
 * 0, and the offset grows towards older ones. That is why both jumps to the newest message scroll
 * to 0, one when a send starts and one from the scroll button.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isProduction } from '@/core/config';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import { MessagesIcon } from '@/ui/icons/MessagesIcon';
import { StyledFlatList, type StyledFlatListRef } from '@/ui/lists/StyledFlatList';
import type { TextMessage } from '@/vocabulary/messages';
import { selectConversationsLoadStatus } from '../../state/conversations';
import { createSelectMessagesModuleMessageStatusSending } from '../../state/messagesModule';
import { requestTextMessages } from '../../state/textMessages';
import { MessagesDetailsListItem } from './MessagesDetailsListItem';
import { useMarkVisibleAsRead } from './useMarkVisibleAsRead';

interface MessageDetailsListProps {
  objectId: string;
  /** Newest first. */
  textMessages: readonly TextMessage[];
}

/**
 * The distance from the newest message beyond which the scroll button may appear: 800 still hides
 * it, 801 shows it.
 */
const SCROLL_BUTTON_THRESHOLD = 800;
const CONTENT_INSET = { bottom: 5, top: 5 };

/**
 * The quarter turn makes the right arrow of the scroll button point down, towards the newest
 * message.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    frame: { flex: 1 },
    list: { backgroundColor: theme.messageDetailListBackground },
    scrollButton: {
      backgroundColor: theme.buttonDefaultBackgroundColor,
      borderRadius: px(theme.borderRadius),
      bottom: px(theme.gridGutter),
      padding: 12,
      position: 'absolute',
      right: px(theme.gridGutter),
      transform: [{ rotate: '90deg' }],
    },
  });

/**
 * The id stays with its message when a new one arrives at index 0 and shifts the others, so rows
 * already drawn can be reused.
 */
const getKey = ({ textMessageId }: TextMessage): string => textMessageId;

const renderItem = ({ item }: { item: TextMessage }) => (
  <MessagesDetailsListItem textMessage={item} />
);

/** The time line of a conversation, with the newest message at the bottom. */
export function MessageDetailsListConnected({ objectId, textMessages }: MessageDetailsListProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // The selector is new on each render, which does no harm here because it returns a plain
  // boolean.
  const isSending = useSelector(createSelectMessagesModuleMessageStatusSending(objectId));
  const loadStatus = useSelector(selectConversationsLoadStatus);
  const viewability = useMarkVisibleAsRead(textMessages);
  // Attached to the filled list only. It is null while the placeholder shows, hence the optional
  // calls.
  const list = useRef<StyledFlatListRef<TextMessage>>(null);
  const [isFarUp, setIsFarUp] = useState(false);
  // Runs when the flag changes but scrolls only when it turns true, so the end of a send leaves
  // the position alone.
  useEffect(() => {
    if (isSending) list.current?.scrollToOffset({ animated: false, offset: 0 });
  }, [isSending]);

  // Comes after all hooks, as their order must not depend on whether there are messages. The load
  // status matters only here: once there are messages, they stay on screen while a refresh runs or
  // fails.
  if (textMessages.length === 0) {
    return (
      <StyledFlatList
        data={textMessages}
        hasFailed={loadStatus === 'failed'}
        isFetching={loadStatus === 'loading'}
        keyExtractor={getKey}
        noDataIcon={MessagesIcon}
        noDataStringCode="cvl_no_messages_available"
        onRefresh={() => dispatch(requestTextMessages())}
        renderItem={renderItem}
        style={styles.list}
        testId="message-details-list"
      />
    );
  }
  // The scroll handler sets the state on each event, but React skips the update while the value
  // stays the same, so a render follows only when the threshold is crossed. The button is left out
  // in production.
  return (
    <View style={styles.frame}>
      <StyledFlatList
        {...viewability}
        contentInset={CONTENT_INSET}
        data={textMessages}
        inverted
        keyExtractor={getKey}
        onScroll={({ nativeEvent }) =>
          setIsFarUp(nativeEvent.contentOffset.y > SCROLL_BUTTON_THRESHOLD)
        }
        ref={list}
        renderItem={renderItem}
        style={styles.list}
        testId="message-details-list"
      />
      {isFarUp && !isProduction() && (
        <Touchable
          accessibilityLabel={translate('app_messages_show_newest')}
          onPress={() => list.current?.scrollToOffset({ animated: false, offset: 0 })}
          style={styles.scrollButton}
          testId="messages-details-list-scroll-button"
        >
          <ArrowRightIcon
            fill={theme.smartFilterShowScreenIconFill}
            height={theme.smartFilterShowScreenIconHeight}
            width={theme.smartFilterShowScreenIconHeight}
          />
        </Touchable>
      )}
    </View>
  );
}
