import type { SliceReducer } from '@/core/reducers';
import type { Records } from '@/core/resource/resourceState';
import type { State } from '@/core/types';

/** What the user wants changed at the service, until the service has said what became of it. */
export const WRITES_RESOURCE_NAME = 'writes';

/** The writes of one record: at most one is under way and one waits, the newest. */
export interface PendingWrite<Value = unknown> {
  readonly sent: Value;
  readonly next?: Value;
}

/** By the name of their resource and the id of their record. */
export type WritesState = Records<Records<PendingWrite>>;

const INITIAL_STATE: WritesState = {};
const NO_WRITES: Records<never> = {};

export const WRITE_WISHED = 'writes/WISHED';
export const WRITE_ENDED = 'writes/ENDED';

export const writeWished = (resourceName: string, id: string, value: unknown) => ({
  type: WRITE_WISHED,
  id,
  resourceName,
  value,
});
export const writeEnded = (resourceName: string, id: string) => ({
  type: WRITE_ENDED,
  id,
  resourceName,
});

function addWish(pending: PendingWrite | undefined, value: unknown): PendingWrite {
  // Back to the value that is being sent: nothing is left to send after it.
  if (!pending || pending.sent === value) return { sent: value };
  return { sent: pending.sent, next: value };
}

export const handleWrites: SliceReducer<WritesState> = (state = INITIAL_STATE, action) => {
  switch (action.type) {
    case WRITE_WISHED: {
      const { id, resourceName, value } = action as ReturnType<typeof writeWished>;
      const writes = state[resourceName];
      return { ...state, [resourceName]: { ...writes, [id]: addWish(writes?.[id], value) } };
    }
    case WRITE_ENDED: {
      const { id, resourceName } = action as ReturnType<typeof writeEnded>;
      const { [id]: ended, ...others } = state[resourceName] ?? {};
      if (ended?.next === undefined) return { ...state, [resourceName]: others };
      return { ...state, [resourceName]: { ...others, [id]: { sent: ended.next } } };
    }
    default:
      return state;
  }
};
export const writesReducer = { [WRITES_RESOURCE_NAME]: handleWrites };

/** The pending writes of a resource by the id of their record. */
export const createSelectWrites =
  <Value>(resourceName: string) =>
  (state: State): Records<PendingWrite<Value>> =>
    (state[WRITES_RESOURCE_NAME] as Records<Records<PendingWrite<Value>>> | undefined)?.[
      resourceName
    ] ?? NO_WRITES;

/** What the user wants of a record; nothing once the service has answered for it. */
export const createSelectWish = <Value>(resourceName: string) => {
  const selectWrites = createSelectWrites<Value>(resourceName);
  return (id: string) =>
    (state: State): Value | undefined => {
      const pending = selectWrites(state)[id];
      return pending?.next ?? pending?.sent;
    };
};
