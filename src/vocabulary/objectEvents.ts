/*
 * Describes events raised for an object: how severe they are, what they say, where they happened
 * and whether someone has dealt with them. Acknowledging and resolving are tracked separately,
 * each with a required boolean and an optional record of who and when. Test the boolean to learn
 * the state, because the record may be absent.
 */
import type { ValueOf } from '@/core/types';
import {
  locationDescriptionPropType,
  positionDescriptionPropType,
  positionPropType,
} from './basics';
import { objectEventControlFlagPropType } from './objectControlFlags';
import * as s from './schema';

/** From the least to the most severe. */
export const EventLevels = {
  MESSAGE: 'MESSAGE',
  NOTICE: 'NOTICE',
  WARNING: 'WARNING',
  ALARM1: 'ALARM1',
  ALARM2: 'ALARM2',
  ALARM3: 'ALARM3',
} as const;
/**
 * The values don't sort by severity as strings: `'ALARM3' < 'MESSAGE'` is true although `ALARM3`
 * is the most severe. Compare levels by their position in the constant, which makes the order of
 * its entries matter.
 */
export type EventLevels = ValueOf<typeof EventLevels>;

/** Who acknowledged or resolved an event, and when. */
export const objectEventResolutionPropType = s.record({
  time: s.required(s.text),
  userId: s.required(s.text),
});
export type ObjectEventResolution = s.RecordOf<typeof objectEventResolutionPropType>;

/** Has either a literal `text` or a `type` that identifies one; `params` fill its placeholders. */
export const eventMessagePropType = s.record({
  params: s.mapOf(s.text),
  text: s.text,
  type: s.text,
});
export type EventMessage = s.RecordOf<typeof eventMessagePropType>;

/**
 * The times are plain text here, not `s.time` as in the message schemas, so parse them before
 * calculating with them. The current and the original level are both required, which lets a reader
 * see that an event's level has changed.
 */
export const objectEventPropType = s.record({
  acknowledged: s.required(s.boolean),
  acknowledgement: objectEventResolutionPropType,
  addressId: s.text,
  controlFlags: s.listOf(objectEventControlFlagPropType),
  currentEventLevel: s.required(s.oneOf(EventLevels)),
  eventId: s.required(s.text),
  eventMessage: eventMessagePropType,
  eventTime: s.required(s.text),
  lastModified: s.text,
  locationDescription: locationDescriptionPropType,
  objectId: s.required(s.text),
  originalEventLevel: s.required(s.oneOf(EventLevels)),
  position: positionPropType,
  positionDescription: positionDescriptionPropType,
  positionTime: s.text,
  repeatCount: s.number,
  resolution: objectEventResolutionPropType,
  resolved: s.required(s.boolean),
});
export type ObjectEvent = s.RecordOf<typeof objectEventPropType>;
