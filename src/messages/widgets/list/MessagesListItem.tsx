import { StyleSheet, View } from 'react-native';
import { replaceHiddenChars } from '@/core/strings';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { StyledCircleBadge } from '@/navigation/widgets/StyledCircleBadge';
import { ObjectImageConnected } from '@/objects/widgets/ObjectImageConnected';
import { ObjectLabelConnected } from '@/objects/widgets/ObjectLabelConnected';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemText } from '@/ui/lists/StyledListItemText';
import type { ChatRow } from '../../model/chatRows';
import { formatTextMessageTime } from '../../model/formatTextMessage';
import { isTextMessageMarkedAsUnread } from '../../model/textMessages';
import { useMessageText } from '../useMessageText';

interface MessagesListItemProps {
  isLast: boolean;
  isSelected: boolean;
  onSelectionChange: (objectId: string) => void;
  row: ChatRow;
  searchTerm: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    line: {
      alignItems: 'center',
      columnGap: 8,
      flexDirection: 'row',
      flexWrap: 'wrap',
      minHeight: 22,
    },
    // Large text moves the time to a line of its own, rather than leave no room for the vehicle.
    vehicle: { flexBasis: '50%', flexGrow: 1 },
    time: { ...theme.fonts.label, flexShrink: 0, marginLeft: 'auto' },
    text: { flex: 1 },
    unread: theme.fonts.boldRegularBody,
  });

export function MessagesListItem({
  row: { objectId, textMessage, unreadCount },
  searchTerm,
  ...props
}: MessagesListItemProps) {
  const styles = useStyles(createStyles);
  const { localize } = useTimedIntl();
  const text = replaceHiddenChars(useMessageText(textMessage));
  return (
    <StyledListItem
      {...props}
      onSelectionChangeProperty={objectId}
      renderBody={() => (
        <>
          <View style={styles.line}>
            <View style={styles.vehicle}>
              <ObjectLabelConnected objectId={objectId} searchTerm={searchTerm} />
            </View>
            <StyledListItemText searchTerm={searchTerm} style={styles.time}>
              {localize(formatTextMessageTime, textMessage)}
            </StyledListItemText>
          </View>
          <View style={styles.line}>
            <StyledListItemText
              numberOfLines={1}
              searchTerm={searchTerm}
              style={[styles.text, isTextMessageMarkedAsUnread(textMessage) && styles.unread]}
            >
              {text}
            </StyledListItemText>
            {unreadCount > 0 && <StyledCircleBadge number={unreadCount} />}
          </View>
        </>
      )}
      renderFigure={() => <ObjectImageConnected objectId={objectId} />}
      testId="messages-list-item"
    />
  );
}
