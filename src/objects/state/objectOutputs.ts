import type { State } from '@/core/types';
import { createSelectPendingValue } from '@/server/state/writes';
import { IO_PORT_STATES, type IoPortState, type ObjectOutput } from '@/vocabulary/objectPorts';
import { createObjectResource } from './createObjectResource';

/** The lines that an object's tracking device switches. */
export const OBJECT_OUTPUTS_RESOURCE_NAME = 'objectOutputs';

export const SWITCH_OBJECT_OUTPUT = 'objectOutputs/SWITCH_OBJECT_OUTPUT';

const switchObjectOutput = (objectId: string, index: number, state: IoPortState) => ({
  type: SWITCH_OBJECT_OUTPUT,
  index,
  objectId,
  state,
});
export type SwitchObjectOutputAction = ReturnType<typeof switchObjectOutput>;

export const switchOnObjectOutput = (objectId: string, index: number) =>
  switchObjectOutput(objectId, index, IO_PORT_STATES.ON);
export const switchOffObjectOutput = (objectId: string, index: number) =>
  switchObjectOutput(objectId, index, IO_PORT_STATES.OFF);

export const {
  /** The outputs as the service tells them. */
  createSelect: createSelectObjectOutputsByObjectId,
  reducer: objectOutputsReducer,
  request: requestObjectOutputsByObjectId,
} = createObjectResource<readonly ObjectOutput[]>(OBJECT_OUTPUTS_RESOURCE_NAME);

export const getObjectOutputId = (objectId: string, index: number): string =>
  `${objectId}/${index}`;

const selectWish = createSelectPendingValue<IoPortState>(OBJECT_OUTPUTS_RESOURCE_NAME);

/** What the user has switched an output to; nothing once the service has answered. */
export const createSelectObjectOutputWish = (
  objectId: string,
  index: number,
): ((state: State) => IoPortState | undefined) => selectWish(getObjectOutputId(objectId, index));
