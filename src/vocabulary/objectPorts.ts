import type { ValueOf } from '@/core/types';
import * as s from './schema';

/** The function of a tracking device's I/O port. */
export const IO_PORT_TYPES = {
  INPUT: 'INPUT',
  OUTPUT: 'OUTPUT',
  /** A power take-off. */
  PTO: 'PTO',
} as const;
export type IoPortType = ValueOf<typeof IO_PORT_TYPES>;

export const IO_PORT_STATES = { OFF: 'OFF', ON: 'ON' } as const;
export type IoPortState = ValueOf<typeof IO_PORT_STATES>;

/** A tracking device's input port; `index` is zero-based. */
export const objectInputPropType = s.record({
  index: s.number,
  name: s.text,
  objectId: s.id,
  state: s.oneOf(IO_PORT_STATES),
  type: s.oneOf(IO_PORT_TYPES),
});
export type ObjectInput = s.RecordOf<typeof objectInputPropType>;

/** A tracking device's switchable output port. */
export const objectOutputPropType = s.record({
  controlFlags: s.listOf(s.text),
  index: s.number,
  name: s.text,
  objectId: s.id,
  state: s.oneOf(IO_PORT_STATES),
  type: s.oneOf(IO_PORT_TYPES),
});
export type ObjectOutput = s.RecordOf<typeof objectOutputPropType>;
