import { defineSlice } from '@/core/defineSlice';
import { createReducer } from '@/core/resource/createReducer';
import { INITIAL_STATE, type ResourceState } from '@/core/resource/resourceState';

const name = 'userFeedbacks';

/** Feedback stored by the service. Nothing in the app requests it yet. */
export const userFeedbacksSlice = defineSlice<ResourceState>({
  name,
  initialState: INITIAL_STATE,
  baseReducer: createReducer({ resourceName: name }),
});
