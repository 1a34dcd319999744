/*
 * Models an immobiliser as a state with two settled and two pending values, and the commands as a
 * separate set. A command such as `BLOCK` is therefore not a valid `state`. The record requires
 * only the state, so the requester and the time of the request may be absent.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const ObjectImmobilizerStateTypes = {
  BLOCKED: 'BLOCKED',
  BLOCK_PENDING: 'BLOCK_PENDING',
  UNBLOCKED: 'UNBLOCKED',
  UNBLOCK_PENDING: 'UNBLOCK_PENDING',
} as const;
export type ObjectImmobilizerStateTypes = ValueOf<typeof ObjectImmobilizerStateTypes>;

/** The commands an immobiliser accepts. */
export const ObjectImmobilizerUpdateTypes = { BLOCK: 'BLOCK', UNBLOCK: 'UNBLOCK' } as const;
export type ObjectImmobilizerUpdateTypes = ValueOf<typeof ObjectImmobilizerUpdateTypes>;

export const objectImmobilizerPropType = s.record({
  requestedAt: s.time,
  requesterUserId: s.text,
  state: s.required(s.oneOf(ObjectImmobilizerStateTypes)),
});
export type ObjectImmobilizer = s.RecordOf<typeof objectImmobilizerPropType>;
