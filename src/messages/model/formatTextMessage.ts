import { formatRovantaUserName } from '@/account/model/userNames';
import type { Records } from '@/core/records';
import { capitalizeFirstLetter, combineStrings } from '@/core/strings';
import { formatDriverName } from '@/drivers/model/formatDriver';
import { formatDateTime } from '@/intl/model/formatDates';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import type { Driver } from '@/vocabulary/drivers';
import {
  type TextMessage,
  type TextMessageCommunicator,
  TextMessageCommunicatorType,
  TextMessageStatus,
  TextMessageType,
} from '@/vocabulary/messages';
import type { User } from '@/vocabulary/users';
import { getTextMessageTime, hasTextType, TEXT_MESSAGE_STATUS_TRANSLATIONS } from './textMessages';

const { MDASH, NDASH } = HTML_ENTITIES;

/** `drivers` and `users` are missing without the permission to see them. */
export interface People {
  readonly drivers?: Records<Driver>;
  readonly meUserId?: string | null;
  readonly users?: Records<User>;
}

/** Empty for the signed-in user. */
function formatTextMessageCommunicator(
  communicator: TextMessageCommunicator | undefined,
  { drivers, meUserId, users }: People,
): string {
  switch (communicator?.type) {
    case TextMessageCommunicatorType.DISPATCHER:
      if (!users || communicator.userId === meUserId) return '';
      return formatRovantaUserName(users, communicator.userId, translate('mdx_user'));
    case TextMessageCommunicatorType.UNIT:
      if (!drivers) return translate('cvl_driver-unknown');
      return formatDriverName(drivers[communicator.driverId ?? ''], translate('mdx_driver'));
    default:
      return '';
  }
}

export const formatTextMessageTime = (message: Partial<TextMessage>): string =>
  formatDateTime(getTextMessageTime(message));

/** "Read: 14:05 – Jan Petersen". Names the reader of a text that was read, otherwise the sender. */
export function formatMessageTime(message: Partial<TextMessage>, people: People): string {
  const status = hasTextType(message) ? message.status : TextMessageStatus.SENT;
  const statusKey = status && TEXT_MESSAGE_STATUS_TRANSLATIONS[status];
  if (!statusKey) return '';
  const person = status === TextMessageStatus.READ ? message.receiver : message.sender;
  return combineStrings(
    [
      `${capitalizeFirstLetter(translate(statusKey))}: ${formatTextMessageTime(message)}`,
      formatTextMessageCommunicator(person, people),
    ],
    ` ${NDASH} `,
  );
}

function formatOrderPrefix(orderNumber: string): string {
  const prefix = translate('rv_msgtype_111100749_prefix', { order: orderNumber });
  return orderNumber ? prefix : prefix.replace(' :', ':');
}

/** `orderNumber` is that of the order that the message reports on, if it is known. */
export function formatTextMessageText(
  { statusText, text, type }: Partial<TextMessage>,
  orderNumber = '',
): string {
  switch (type) {
    case TextMessageType.TEXT:
      return combineStrings([text]) || MDASH;
    case TextMessageType.TEXT_STATUS:
      return combineStrings([statusText, text]) || MDASH;
    case TextMessageType.ORDER_STATUS:
      return combineStrings([formatOrderPrefix(orderNumber), statusText, text]);
    default:
      return MDASH;
  }
}
