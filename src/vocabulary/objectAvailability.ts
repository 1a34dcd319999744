/*
 * Defines the availability statuses and the record that ties one to an object. `NONE` is added in
 * the schema and not in the constant, so a list of choices built from the constant leaves it out,
 * while code that reads a record has to handle it.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const ObjectAvailabilityStatus = {
  AVAILABLE: 'AVAILABLE',
  BUSY: 'BUSY',
  NOT_AVAILABLE: 'NOT_AVAILABLE',
} as const;
export type ObjectAvailabilityStatus = ValueOf<typeof ObjectAvailabilityStatus>;

/** The server sends an empty string when the status is unknown. */
export const objectAvailabilityStatusPropType = s.oneOf({ ...ObjectAvailabilityStatus, NONE: '' });

export const objectAvailabilityPropType = s.record({
  availabilityStatus: objectAvailabilityStatusPropType,
  objectId: s.required(s.id),
});
export type ObjectAvailability = s.RecordOf<typeof objectAvailabilityPropType>;
