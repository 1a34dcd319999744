import type { ObjectInput } from '@/vocabulary/objectPorts';
import { createObjectResource } from './createObjectResource';

/** The lines that an object's tracking device reads. */
export const OBJECT_INPUTS_RESOURCE_NAME = 'objectInputs';

export const {
  createSelect: createSelectObjectInputsByObjectId,
  reducer: objectInputsReducer,
  request: requestObjectInputsByObjectId,
} = createObjectResource<readonly ObjectInput[]>(OBJECT_INPUTS_RESOURCE_NAME);
