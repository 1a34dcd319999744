import { useDispatch, useSelector } from 'react-redux';
import { selectAppIsKeyboardVisible, selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useTheme } from '@/theme/ThemeContext';
import { StyledFloatingActionButton } from '@/ui/controls/StyledFloatingActionButton';
import { StyledFloatingActionButtonItem } from '@/ui/controls/StyledFloatingActionButtonItem';
import { StyledSpinner } from '@/ui/controls/StyledSpinner';
import { MarkMessageAsReadIcon } from '@/ui/icons/MarkMessageAsReadIcon';
import { NewMessageIcon } from '@/ui/icons/NewMessageIcon';
import { selectTextMessagesUnreadAmount } from '../../state/conversations';
import {
  markAllTextMessagesAsRead,
  selectTextMessagesIsMarkingAllAsRead,
} from '../../state/textMessages';

export function MessagesFabConnected() {
  const { floatingActionButtonIconFillColor: fill } = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const hasUnread = useSelector(selectTextMessagesUnreadAmount) > 0;
  const isConnected = useSelector(selectAppNetworkIsConnected);
  const isKeyboardVisible = useSelector(selectAppIsKeyboardVisible);
  const isMarking = useSelector(selectTextMessagesIsMarkingAllAsRead);
  if (isKeyboardVisible) return null;
  return (
    <StyledFloatingActionButton>
      {hasUnread && (
        <StyledFloatingActionButtonItem
          disabled={!isConnected}
          label={translate('mdx_messages_actions_mark_all_read')}
          onPress={() => dispatch(markAllTextMessagesAsRead())}
          onRenderIcon={() =>
            isMarking ? (
              <StyledSpinner color={fill} size="small" />
            ) : (
              <MarkMessageAsReadIcon fill={fill} height="30" width="30" />
            )
          }
          testId="mark-all-as-read-button"
        />
      )}
      <StyledFloatingActionButtonItem
        hideOnPress
        label={translate('cvl_new_chat')}
        onPress={() => navigationService.navigate('messages/create')}
        onRenderIcon={() => <NewMessageIcon fill={fill} height="30" width="30" />}
        testId="create-new-chat-button"
      />
    </StyledFloatingActionButton>
  );
}
