/*
 * Describes two kinds of message exchanged with an object's device, and the unread count for text
 * messages. An object message carries a template and a map of parameters, so its text has to be
 * put together for display, while a text message carries its text as it is. Both state a direction
 * as seen from the device.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const ObjectMessageCategory = { ORDER: 'ORDER', STATUS: 'STATUS' } as const;
export type ObjectMessageCategory = ValueOf<typeof ObjectMessageCategory>;

export const ObjectMessageDirection = {
  FROM_DEVICE: 'FROM_DEVICE',
  TO_DEVICE: 'TO_DEVICE',
} as const;
export type ObjectMessageDirection = ValueOf<typeof ObjectMessageDirection>;

export const objectMessagePropType = s.record({
  direction: s.required(s.oneOf(ObjectMessageDirection)),
  messageCategory: s.oneOf(ObjectMessageCategory),
  messageId: s.required(s.id),
  messageParams: s.mapOf(s.text),
  messageTextTemplate: s.text,
  messageTime: s.time,
  messageType: s.text,
  objectId: s.required(s.id),
  sentUserId: s.id,
});
export type ObjectMessage = s.RecordOf<typeof objectMessagePropType>;

/**
 * Holds the same two strings as `ObjectMessageDirection`, so the compiler treats the two types as
 * interchangeable. A value added to just one of them ends that.
 */
export const ObjectTextMessageDirections = {
  FROM_DEVICE: 'FROM_DEVICE',
  TO_DEVICE: 'TO_DEVICE',
} as const;
export type ObjectTextMessageDirections = ValueOf<typeof ObjectTextMessageDirections>;

/**
 * When a status is present it must say whether the message was read, but the reader and the times
 * may be missing even if `read` is true.
 */
export const objectTextMessageStatusPropType = s.record({
  read: s.required(s.boolean),
  readTime: s.time,
  readUserId: s.id,
  receiveTime: s.time,
});
export type ObjectTextMessageStatus = s.RecordOf<typeof objectTextMessageStatusPropType>;

/**
 * `direction` is optional here, unlike in `objectMessagePropType`, so code that handles both kinds
 * needs a case for a text message without one.
 */
export const objectTextMessagePropType = s.record({
  direction: s.oneOf(ObjectTextMessageDirections),
  lastModified: s.time,
  messageId: s.required(s.id),
  messageStatus: objectTextMessageStatusPropType,
  messageText: s.text,
  messageTime: s.time,
  objectId: s.required(s.id),
  userId: s.id,
});
export type ObjectTextMessage = s.RecordOf<typeof objectTextMessagePropType>;

export const objectTextMessageStatsPropType = s.record({
  objectId: s.id,
  receivedMessagesUnreadCount: s.number,
});
export type ObjectTextMessageStats = s.RecordOf<typeof objectTextMessageStatsPropType>;
