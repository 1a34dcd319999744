import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { rovantaUsersResource } from '@/account/state/rovantaUsers';
import { navigationService } from '@/navigation/model/navigationService';
import type { ScreenProps } from '@/navigation/model/params';
import { useScreenFocus } from '@/navigation/widgets/useScreenFocus';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { requestOrdersByOrderIds } from '@/orders/state/orders';
import { useResources } from '@/sync/widgets/useResources';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { getOrderIdFromTextMessage } from '../model/textMessages';
import { createSelectMessagesModuleDetailsList } from '../state/conversations';
import { resetMessagesModuleSelectedObjectId } from '../state/messagesModule';
import { textMessagesResource } from '../state/textMessages';
import { MessageMarkAllAsReadButtonConnected } from '../widgets/conversation/MarkAsReadButtons';
import { MessageDetailsListConnected } from '../widgets/conversation/MessageDetailsListConnected';
import { MessageSendBarConnected } from '../widgets/conversation/MessageSendBarConnected';

function Conversation({ notificationId, objectId }: ScreenProps<'conversation'>) {
  const dispatch = useDispatch();
  const textMessages = useSelector(createSelectMessagesModuleDetailsList(objectId));
  // A tapped notification can open the conversation before the list has loaded its messages.
  useResources([textMessagesResource, rovantaUsersResource]);
  useEffect(() => {
    const orderIds = textMessages.map(getOrderIdFromTextMessage).filter(Boolean);
    if (orderIds.length > 0) dispatch(requestOrdersByOrderIds(orderIds));
  }, [dispatch, textMessages]);
  return (
    <>
      <MessageDetailsListConnected
        // A tapped notification shows the newest message, even if the user had scrolled up here.
        key={notificationId}
        objectId={objectId}
        textMessages={textMessages}
      />
      <MessageSendBarConnected objectId={objectId}>
        <MessageMarkAllAsReadButtonConnected textMessages={textMessages} />
      </MessageSendBarConnected>
    </>
  );
}

export default function MessagesDetails({ notificationId, objectId }: ScreenProps<'conversation'>) {
  const dispatch = useDispatch();
  useScreenFocus({ onDidBlur: () => dispatch(resetMessagesModuleSelectedObjectId()) });
  return (
    <StyledKeyboardAvoidingView>
      <ObjectHeaderConnected
        objectId={objectId}
        onPress={() => navigationService.navigateToMain()}
      />
      {/* A tapped notification can switch the open screen to another vehicle. */}
      <Conversation key={objectId} notificationId={notificationId} objectId={objectId} />
    </StyledKeyboardAvoidingView>
  );
}
