/*
 * Defines the resource for an object's list of outputs, the actions that ask for an output to be
 * switched, and a selector for the state being written. Pending writes are looked up per output
 * and not per object, so two outputs of one object can be told apart.
 */
import { defineAction } from '@/core/defineAction';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import { createSelectPendingValue } from '@/server/state/writes';
import { IO_PORT_STATES, type IoPortState, objectOutputPropType } from '@/vocabulary/objectPorts';

/** The switchable outputs of an object's tracking device. */
export const objectOutputsResource = createObjectResource({
  name: 'objectOutputs',
  shape: 'list',
  schema: objectOutputPropType,
  route: ROUTES.OBJECTS,
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'outputs'] }),
});

export const {
  request: requestObjectOutputsByObjectId,
  createSelect: createSelectObjectOutputsByObjectId,
} = objectOutputsResource;

export const switchObjectOutput = defineAction(
  'objectOutputs/SWITCH_OBJECT_OUTPUT',
  (objectId: string, index: number, state: IoPortState) => ({ index, objectId, state }),
);

/**
 * Names the target state outright, so the caller need not know the current one.
 */
export const switchOnObjectOutput = (objectId: string, index: number) =>
  switchObjectOutput(objectId, index, IO_PORT_STATES.ON);
export const switchOffObjectOutput = (objectId: string, index: number) =>
  switchObjectOutput(objectId, index, IO_PORT_STATES.OFF);

/**
 * An index is only unique within its object, so the key needs both parts: object "a" with index 2
 * gives "a/2". Whatever records a pending write must build its key in the same way, or the
 * selector below will not find it.
 */
export const getObjectOutputId = (objectId: string, index: number): string =>
  `${objectId}/${index}`;

const createSelectPending = createSelectPendingValue<IoPortState>(objectOutputsResource.name);

/** The state being written; `undefined` once the write has ended. */
export const createSelectPendingObjectOutput = (
  objectId: string,
  index: number,
): ((state: State) => IoPortState | undefined) =>
  createSelectPending(getObjectOutputId(objectId, index));
