import type { SortKey } from '@/core/ranking';
import type { Records } from '@/core/records';
import type { TextMessage, TextMessageType } from '@/vocabulary/messages';
import { type Conversation, getCreationTime } from './conversations';

export type MessageTypeFilters = Readonly<Partial<Record<TextMessageType, boolean>>>;

/** With no type switched on, every message passes. */
export function createTypeTest(filters: MessageTypeFilters): (message: TextMessage) => boolean {
  if (!Object.values(filters).includes(true)) return () => true;
  return ({ type }) => filters[type] === true;
}

/** A conversation in the list, represented by its newest message that passes the filter. */
export interface ChatRow {
  readonly label: string;
  readonly objectId: string;
  readonly textMessage: TextMessage;
  readonly time: number;
  /** Includes the messages that the filter hides. */
  readonly unreadCount: number;
}

export function createChatRow(
  { messages, objectId, unread }: Conversation,
  isShown: (message: TextMessage) => boolean,
  label: string,
): ChatRow | undefined {
  const textMessage = messages.find(isShown);
  return (
    textMessage && {
      label,
      objectId,
      textMessage,
      time: getCreationTime(textMessage),
      unreadCount: unread.length,
    }
  );
}

export const getChatRowSearchText = ({ label, textMessage }: ChatRow): string =>
  `${textMessage.text ?? ''} ${label}`;

const SORT_KEYS: Records<SortKey<ChatRow>> = {
  unreadMessages: ({ unreadCount }) => -unreadCount,
  newestMessages: ({ time }) => -time,
  objectLabel: ({ label }) => label,
};

export const TEXT_MESSAGES_SMART_FILTER_SORTINGS_DEFAULT_ORDER = Object.keys(SORT_KEYS);

export const getChatRowSortKeys = (sortings: readonly string[]): readonly SortKey<ChatRow>[] =>
  sortings.flatMap((sorting) => SORT_KEYS[sorting] ?? []);
