import { isSameList } from '@/core/sameList';
import { getTimeInMs } from '@/intl/model/dates';
import type { TextMessage } from '@/vocabulary/messages';
import {
  getObjectIdFromTextMessage,
  isHexConfigText,
  isTextMessageMarkedAsUnread,
} from './textMessages';

export interface Conversation {
  readonly objectId: string;
  /** Newest first. */
  readonly messages: readonly TextMessage[];
  readonly unread: readonly TextMessage[];
}

/** A message without a valid time counts as the newest. */
export const getCreationTime = ({ creationTime }: TextMessage): number =>
  getTimeInMs(creationTime) || Number.MAX_SAFE_INTEGER;

function createConversation(objectId: string, received: readonly TextMessage[]): Conversation {
  const messages = received
    .filter((message) => !isHexConfigText(message))
    .map((message) => ({ message, time: getCreationTime(message) }))
    .sort((a, b) => b.time - a.time)
    .map(({ message }) => message);
  return { messages, objectId, unread: messages.filter(isTextMessageMarkedAsUnread) };
}

/**
 * Creates a function that groups all messages by vehicle. It sorts only the conversations that have
 * changed since its last call; the others keep their identity.
 */
export function createGroupByObjectId() {
  let previousGroups = new Map<string, TextMessage[]>();
  let previous = new Map<string, Conversation>();

  return (messages: readonly TextMessage[]): ReadonlyMap<string, Conversation> => {
    const groups = new Map<string, TextMessage[]>();
    for (const message of messages) {
      const objectId = getObjectIdFromTextMessage(message);
      const group = groups.get(objectId);
      if (group) group.push(message);
      else groups.set(objectId, [message]);
    }
    const conversations = new Map<string, Conversation>();
    groups.forEach((group, objectId) => {
      const kept = isSameList(group, previousGroups.get(objectId)) && previous.get(objectId);
      conversations.set(objectId, kept || createConversation(objectId, group));
    });
    previousGroups = groups;
    previous = conversations;
    return conversations;
  };
}
