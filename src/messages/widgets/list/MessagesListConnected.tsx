import { useSelector } from 'react-redux';
import { useTabPress } from '@/navigation/widgets/useTabPress';
import { FLOATING_BUTTON_INSET } from '@/ui/controls/floatingActions';
import { MessagesIcon } from '@/ui/icons/MessagesIcon';
import { ListNotice } from '@/ui/lists/ListNotice';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { useListResult } from '@/ui/lists/useListResult';
import type { ChatRow } from '../../model/chatRows';
import { selectChatList } from '../../state/chatList';
import { selectConversationsLoadStatus } from '../../state/conversations';
import { selectMessagesModuleSelectedObjectId } from '../../state/messagesModule';
import { selectTextMessagesIsTruncated } from '../../state/textMessages';
import { useOpenConversation } from '../useOpenConversation';
import { MessagesListItem } from './MessagesListItem';

const getKey = ({ objectId }: ChatRow): string => `message-${objectId}`;

export function MessagesListConnected({ onRefresh }: { onRefresh: () => void }) {
  const chatList = useSelector(selectChatList);
  const { list, listNumber, rows, searchTerm } = useListResult<typeof chatList, ChatRow>(chatList);
  const isTruncated = useSelector(selectTextMessagesIsTruncated);
  const loadStatus = useSelector(selectConversationsLoadStatus);
  const selectedObjectId = useSelector(selectMessagesModuleSelectedObjectId);
  const openConversation = useOpenConversation();
  useTabPress(() => list.current?.scrollToOffset({ animated: true, offset: 0 }));
  return (
    <>
      {isTruncated && <ListNotice textKey="app_messages_truncated" />}
      <StyledFlatList
        contentInset={FLOATING_BUTTON_INSET}
        data={rows}
        hasFailed={loadStatus === 'failed'}
        isFetching={loadStatus === 'loading'}
        key={listNumber}
        keyExtractor={getKey}
        noDataIcon={MessagesIcon}
        noDataStringCode="cvl_no_messages_available"
        onRefresh={onRefresh}
        ref={list}
        renderItem={({ index, item }) => (
          <MessagesListItem
            isLast={index === rows.length - 1}
            isSelected={item.objectId === selectedObjectId}
            onSelectionChange={openConversation}
            row={item}
            searchTerm={searchTerm}
          />
        )}
        testId="messages-list"
      />
    </>
  );
}
