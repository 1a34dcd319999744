import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import type { Records } from '@/core/records';
import type { State } from '@/core/types';

/** One record's writes: at most one is in flight, and only the latest of the others waits. */
export interface PendingWrite<Value = unknown> {
  readonly sent: Value;
  readonly next?: Value;
}

const NO_WRITES: Records<never> = {};

export const writeQueued = defineAction(
  'writes/QUEUED',
  (resourceName: string, id: string, value: unknown) => ({ id, resourceName, value }),
);
export const writeEnded = defineAction('writes/ENDED', (resourceName: string, id: string) => ({
  id,
  resourceName,
}));

function enqueue(pending: PendingWrite | undefined, value: unknown): PendingWrite {
  // Going back to the value in flight leaves nothing to send after it.
  if (!pending || pending.sent === value) return { sent: value };
  return { sent: pending.sent, next: value };
}

/** Writes whose outcome is not known yet, by resource name and record id. */
export const writesSlice = defineSlice<Records<Records<PendingWrite>>>({
  name: 'writes',
  initialState: {},
  handlers: (on) => [
    on(writeQueued, (state, { id, resourceName, value }) => {
      const writes = state[resourceName];
      return { ...state, [resourceName]: { ...writes, [id]: enqueue(writes?.[id], value) } };
    }),
    on(writeEnded, (state, { id, resourceName }) => {
      const { [id]: ended, ...others } = state[resourceName] ?? {};
      if (ended?.next === undefined) return { ...state, [resourceName]: others };
      return { ...state, [resourceName]: { ...others, [id]: { sent: ended.next } } };
    }),
  ],
});

/** A resource's pending writes by record id. */
export const createSelectWrites =
  <Value>(resourceName: string) =>
  (state: State) =>
    (writesSlice.select(state)[resourceName] ?? NO_WRITES) as Records<PendingWrite<Value>>;

/** The value that the user last set for a record; `undefined` once its write has ended. */
export const createSelectPendingValue = <Value>(resourceName: string) => {
  const selectWrites = createSelectWrites<Value>(resourceName);
  return (id: string) =>
    (state: State): Value | undefined => {
      const pending = selectWrites(state)[id];
      return pending?.next ?? pending?.sent;
    };
};
