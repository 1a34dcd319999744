import { createActions, createActionTypes } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import { createSelectors } from '@/core/resource/selectors';
import type { GlobalControlFlags } from '@/vocabulary/controlFlags';

/** What the account may do, one record as the service sent it. `rights` answers the questions. */
export const CONTROL_FLAGS_RESOURCE_NAME = 'controlFlags';

const resource = { resourceName: CONTROL_FLAGS_RESOURCE_NAME };

export const CONTROL_FLAGS_RECEIVED = createActionTypes(resource).actionTypeReceive;

export const { refreshAction: refreshControlFlags } = createActions(resource);

export const handleControlFlags = createReducer<GlobalControlFlags>(resource);
export const controlFlagsReducer = { [CONTROL_FLAGS_RESOURCE_NAME]: handleControlFlags };

export const {
  selectorForResource: selectControlFlags,
  selectorForResourceData: selectControlFlagsData,
  /** Before, a missing right means nothing. */
  selectorForResourceIsKnown: selectControlFlagsAreKnown,
} = createSelectors<GlobalControlFlags>(resource);
