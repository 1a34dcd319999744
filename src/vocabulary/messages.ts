/*
 * Describes text messages between vehicle devices and users, with their status, times and
 * position. Sender and receiver share one schema, so the direction of a message is read from the
 * `type` of each side and not from a field of its own.
 */
import type { ValueOf } from '@/core/types';
import { positionDescriptionPropType, positionPropType } from './basics';
import * as s from './schema';
import { tripModePropType } from './trips';

/** `UNIT` is the vehicle's device; `DISPATCHER` is a user. */
export const TextMessageCommunicatorType = { UNIT: 'UNIT', DISPATCHER: 'DISPATCHER' } as const;
export type TextMessageCommunicatorType = ValueOf<typeof TextMessageCommunicatorType>;

export const TextMessageStatus = { SENT: 'SENT', READ: 'READ', RECEIVED: 'RECEIVED' } as const;
export type TextMessageStatus = ValueOf<typeof TextMessageStatus>;

export const TextMessageType = {
  ORDER_STATUS: 'ORDER_STATUS',
  TEXT_STATUS: 'TEXT_STATUS',
  TEXT: 'TEXT',
} as const;
export type TextMessageType = ValueOf<typeof TextMessageType>;

/**
 * Only `type` is required, and the schema doesn't tie it to an id: a `UNIT` without an `objectId`
 * is still valid. Check that the id is present before using it.
 */
export const textMessageCommunicatorPropType = s.record({
  driverId: s.id,
  objectId: s.id,
  type: s.required(s.oneOf(TextMessageCommunicatorType)),
  userId: s.id,
});
export type TextMessageCommunicator = s.RecordOf<typeof textMessageCommunicatorPropType>;

/**
 * Creation and modification times are required, while the times for reading, acknowledging and
 * discarding may be absent. `text` is optional for every `type`, including `TEXT`, so display code
 * has to cope without it.
 */
export const textMessagePropType = s.record({
  acknowledgeTime: s.time,
  addressId: s.id,
  creationTime: s.required(s.time),
  discardedTime: s.time,
  lastModifiedTime: s.required(s.time),
  odometer: s.number,
  orderId: s.id,
  position: positionPropType,
  positionDescription: positionDescriptionPropType,
  positionTime: s.time,
  readTime: s.time,
  receiver: s.required(textMessageCommunicatorPropType),
  sender: s.required(textMessageCommunicatorPropType),
  speed: s.number,
  status: s.required(s.oneOf(TextMessageStatus)),
  statusText: s.text,
  text: s.text,
  textMessageId: s.required(s.id),
  tripMode: s.required(tripModePropType),
  type: s.required(s.oneOf(TextMessageType)),
});
export type TextMessage = s.RecordOf<typeof textMessagePropType>;
