import type { Query } from '@/core/resource/actions';
import { isString } from '@/core/strings';
import { getLast7Days, intervalToString } from '@/intl/model/intervals';
import {
  type TextMessage,
  TextMessageCommunicatorType,
  TextMessageStatus,
  TextMessageType,
} from '@/vocabulary/messages';

/** The maximum number of messages per request. */
export const FETCH_REQUEST_LIMIT = 10_000;

/** Covers the last seven days, as of the time of the request. */
export const getTextMessageRequestQuery = (): Query => ({
  limit: FETCH_REQUEST_LIMIT,
  'creationTime-interval': intervalToString(getLast7Days()),
  orderBy: 'creationTime-desc',
});

export const TEXT_MESSAGE_STATUS_TRANSLATIONS: Readonly<Record<TextMessageStatus, string>> = {
  READ: 'rv_orderstate_102',
  RECEIVED: 'rv_orderstate_101',
  SENT: 'cvl_messages_status_sent',
};

type Message = Partial<TextMessage>;

const isTextMessageUnread = ({ status }: Message): boolean => status !== TextMessageStatus.READ;

export const isTextMessageSendFromDevice = ({ sender }: Message): boolean =>
  sender?.type === TextMessageCommunicatorType.UNIT;
const isTextMessageSendToDevice = ({ sender }: Message): boolean =>
  sender?.type === TextMessageCommunicatorType.DISPATCHER;

/** Only incoming messages count as unread for the user. */
export const isTextMessageMarkedAsUnread = (message: Message): boolean =>
  isTextMessageUnread(message) && isTextMessageSendFromDevice(message);

export const hasTextType = ({ type }: Message): boolean => type === TextMessageType.TEXT;

/** A message's content never changes, only its status. */
export const isSameTextMessage = (a: Message, b: Message): boolean =>
  a.lastModifiedTime === b.lastModifiedTime && a.status === b.status && a.readTime === b.readTime;

export const isSendableText = (text: string): boolean => text.trim() !== '';

const CONFIGURATION_PREFIX = '@{hex}';

/** A device configuration command, not meant to be displayed. */
export const isHexConfigText = (message: Message): boolean =>
  hasTextType(message) && isString(message.text) && message.text.startsWith(CONFIGURATION_PREFIX);

/** The id of the sending or receiving vehicle, or '' if there is none. */
export const getObjectIdFromTextMessage = ({ receiver, sender }: Message): string =>
  sender?.objectId || receiver?.objectId || '';

/** The order that a status message refers to, or '' for other messages. */
export const getOrderIdFromTextMessage = ({ orderId, type }: Message): string =>
  (type === TextMessageType.ORDER_STATUS && orderId) || '';

/** The timestamp shown next to a message: when it reached its current status. */
export function getTextMessageTime(message: Message): string {
  const { acknowledgeTime, creationTime, lastModifiedTime, readTime, status } = message;
  const isFromDevice = isTextMessageSendFromDevice(message);
  const times: Partial<Record<string, string | null>> = {
    [TextMessageStatus.SENT]: creationTime,
    [TextMessageStatus.RECEIVED]: isFromDevice ? creationTime : acknowledgeTime,
    // Status reports from a vehicle show when they were created, not when they were read.
    [TextMessageStatus.READ]: isFromDevice && !hasTextType(message) ? creationTime : readTime,
  };
  const isKnown = isFromDevice || isTextMessageSendToDevice(message);
  return (isKnown && status && status in times ? times[status] : lastModifiedTime) ?? '';
}
