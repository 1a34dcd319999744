import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';
import { Text } from '@/ui/base/Text';
import { getTestId } from '@/ui/base/testId';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';
import type { TextMessage } from '@/vocabulary/messages';
import { formatMessageTime } from '../../model/formatTextMessage';
import {
  getOrderIdFromTextMessage,
  isTextMessageMarkedAsUnread,
  isTextMessageSendFromDevice,
} from '../../model/textMessages';
import { selectPeople } from '../../state/people';
import { useMessageText } from '../useMessageText';
import { MessageMarkAsReadButtonConnected } from './MarkAsReadButtons';
import { MessageShowOrderLinkConnected } from './MessageShowOrderLinkConnected';

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    row: {
      alignItems: 'flex-end',
      alignSelf: 'center',
      gap: 4,
      maxWidth: READABLE_WIDTH,
      paddingHorizontal: gutter,
      paddingVertical: gutter / 2,
      width: '100%',
    },
    rowLeft: { alignItems: 'flex-start' },
    bubbleLine: { flexDirection: 'row', gap: 4, justifyContent: 'flex-end', width: '100%' },
    bubbleLineLeft: { justifyContent: 'flex-start' },
    bubble: {
      backgroundColor: theme.messageDetailListTextBackground,
      borderRadius: px(theme.borderRadius),
      boxShadow: `1px 1px 1px ${theme.messageDetailListTextBoxShadowColor}`,
      maxWidth: '72%',
      padding: gutter,
    },
    bubbleLeft: {
      backgroundColor: theme.messageDetailListTextBackgroundLeft,
      boxShadow: `1px 1px 1px ${theme.messageDetailListTextBoxShadowColorLeft}`,
    },
    text: { color: theme.messageTextColor },
    textLeft: { color: theme.messageTextColorShownLeft },
    unread: theme.fonts.boldRegularBody,
    time: { ...theme.fonts.label, color: theme.messageDetailListTimeColor, maxWidth: '100%' },
  });
};

/** Selects the string, so that the row does not re-render whenever any driver changes. */
function useMessageTime(textMessage: TextMessage): string {
  const { localize } = useTimedIntl();
  return useSelector(
    createSelector([selectPeople], (people) => localize(formatMessageTime, textMessage, people)),
  );
}

/** A message in its bubble: a vehicle's on the left, a user's on the right. */
export function MessagesDetailsListItem({ textMessage }: { textMessage: TextMessage }) {
  const styles = useStyles(createStyles);
  const text = useMessageText(textMessage);
  const time = useMessageTime(textMessage);
  const isLeft = isTextMessageSendFromDevice(textMessage);
  const isUnread = isTextMessageMarkedAsUnread(textMessage);
  const orderId = getOrderIdFromTextMessage(textMessage);
  return (
    <View
      {...getTestId('message-details-list-item')}
      style={[styles.row, isLeft && styles.rowLeft]}
    >
      <View style={[styles.bubbleLine, isLeft && styles.bubbleLineLeft]}>
        <View style={[styles.bubble, isLeft && styles.bubbleLeft]}>
          <SelectableText
            style={[isLeft ? styles.textLeft : styles.text, isUnread && styles.unread]}
          >
            {text}
          </SelectableText>
          {isLeft && orderId !== '' && <MessageShowOrderLinkConnected orderId={orderId} />}
        </View>
        {isUnread && <MessageMarkAsReadButtonConnected textMessage={textMessage} />}
      </View>
      <Text numberOfLines={1} style={styles.time}>
        {time}
      </Text>
    </View>
  );
}
