import type { ValueOf } from '@/core/types';
import * as s from './schema';

/** What a line of a tracking device does. */
export const IO_PORT_TYPES = {
  INPUT: 'INPUT',
  OUTPUT: 'OUTPUT',
  /** A power take-off. */
  PTO: 'PTO',
} as const;
export type IoPortType = ValueOf<typeof IO_PORT_TYPES>;

export const IO_PORT_STATES = { OFF: 'OFF', ON: 'ON' } as const;
export type IoPortState = ValueOf<typeof IO_PORT_STATES>;

/** A line that the tracking device reads; its `index` counts from 0. */
export const objectInputPropType = s.record({
  index: s.number,
  name: s.text,
  objectId: s.id,
  state: s.oneOf(IO_PORT_STATES),
  type: s.oneOf(IO_PORT_TYPES),
});
export type ObjectInput = s.RecordOf<typeof objectInputPropType>;

/** A line that the tracking device switches. */
export const objectOutputPropType = s.record({
  controlFlags: s.listOf(s.text),
  index: s.number,
  name: s.text,
  objectId: s.id,
  state: s.oneOf(IO_PORT_STATES),
  type: s.oneOf(IO_PORT_TYPES),
});
export type ObjectOutput = s.RecordOf<typeof objectOutputPropType>;
