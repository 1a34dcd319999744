import type { Query } from '@/core/resource/actions';
import { isString } from '@/core/strings';
import { getLast7Days, intervalToString } from '@/intl/model/intervals';
import {
  type TextMessage,
  TextMessageCommunicatorType,
  TextMessageStatus,
  TextMessageType,
} from '@/vocabulary/messages';

/** The most messages that are asked for at once. */
export const FETCH_REQUEST_LIMIT = 10_000;

/** Asks for the messages of the last seven days, counted from the moment of the request. */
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

export const isTextMessageUnread = ({ status }: Message): boolean =>
  status !== TextMessageStatus.READ;

/** A vehicle wrote it; all others were written to one. */
export const isTextMessageSendFromDevice = ({ sender }: Message): boolean =>
  sender?.type === TextMessageCommunicatorType.UNIT;
export const isTextMessageSendToDevice = ({ sender }: Message): boolean =>
  sender?.type === TextMessageCommunicatorType.DISPATCHER;

/** Counts as unread for the user: what he wrote himself he need not read. */
export const isTextMessageMarkedAsUnread = (message: Message): boolean =>
  isTextMessageUnread(message) && isTextMessageSendFromDevice(message);

export const hasTextType = ({ type }: Message): boolean => type === TextMessageType.TEXT;

const CONFIGURATION_PREFIX = '@{hex}';

/** A text that sets up the device, not meant for people. */
export const isHexConfigText = (message: Message): boolean =>
  hasTextType(message) && isString(message.text) && message.text.startsWith(CONFIGURATION_PREFIX);

/** The vehicle that wrote the message or got it; empty when there is none. */
export const getObjectIdFromTextMessage = ({ receiver, sender }: Message): string =>
  sender?.objectId || receiver?.objectId || '';

/** The order whose state the message tells. */
export const getOrderIdFromTextMessage = ({ orderId, type }: Message): string =>
  (type === TextMessageType.ORDER_STATUS && orderId) || '';

/** The time that stands beside a message: of its last step, which its status names. */
export function getTextMessageTime(message: Message): string {
  const { acknowledgeTime, creationTime, lastModifiedTime, readTime, status } = message;
  const isFromDevice = isTextMessageSendFromDevice(message);
  const times: Partial<Record<string, string | null>> = {
    [TextMessageStatus.SENT]: creationTime,
    [TextMessageStatus.RECEIVED]: isFromDevice ? creationTime : acknowledgeTime,
    // Reports of a vehicle are told by when they were made, not by when somebody looked at them.
    [TextMessageStatus.READ]: isFromDevice && !hasTextType(message) ? creationTime : readTime,
  };
  const isKnown = isFromDevice || isTextMessageSendToDevice(message);
  return (isKnown && status && status in times ? times[status] : lastModifiedTime) ?? '';
}
