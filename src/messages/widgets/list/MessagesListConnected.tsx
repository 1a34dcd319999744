import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useTabPress } from '@/navigation/widgets/useTabPress';
import { MessagesIcon } from '@/ui/icons/MessagesIcon';
import { ListNotice } from '@/ui/lists/ListNotice';
import { StyledFlatList, type StyledFlatListRef } from '@/ui/lists/StyledFlatList';
import type { ChatRow } from '../../model/chatRows';
import { selectMessagesModuleDataList } from '../../state/chatList';
import { selectConversationsLoadState } from '../../state/conversations';
import { selectMessagesModuleSelectedObjectId } from '../../state/messagesModule';
import { selectTextMessagesIsTruncated } from '../../state/textMessages';
import { selectSearchTerm } from '../../state/textMessagesSmartFilter';
import { useOpenConversation } from '../useOpenConversation';
import { MessagesListItem } from './MessagesListItem';

/** Lets the last row's badge scroll clear of the floating button. */
const CONTENT_INSET = { bottom: 88 };

const getKey = ({ objectId }: ChatRow): string => `message-${objectId}`;

export function MessagesListConnected({ onRefresh }: { onRefresh: () => void }) {
  const rows = useSelector(selectMessagesModuleDataList);
  const isTruncated = useSelector(selectTextMessagesIsTruncated);
  const loadState = useSelector(selectConversationsLoadState);
  const searchTerm = useSelector(selectSearchTerm);
  const selectedObjectId = useSelector(selectMessagesModuleSelectedObjectId);
  const openConversation = useOpenConversation();
  const list = useRef<StyledFlatListRef<ChatRow>>(null);
  useTabPress(() => list.current?.scrollToOffset({ animated: true, offset: 0 }));
  return (
    <>
      {isTruncated && <ListNotice textKey="app_messages_truncated" />}
      <StyledFlatList
        contentInset={CONTENT_INSET}
        data={rows}
        hasFailed={loadState === 'failed'}
        isFetching={loadState === 'loading'}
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
