import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { createSelectorForResourceData } from '@/core/resource/selectors';

/** What the user searches among the licences of open-source software. */
export const COPYRIGHT_MODULE_RESOURCE_NAME = 'copyrightModule';

export type CopyrightModuleState = ResourceState<{ readonly searchTerm: string }>;

export const INITIAL_STATE: CopyrightModuleState = {
  data: { searchTerm: '' },
  etag: null,
  fetchState: STATE_FETCH_STATES.IDLE,
  isInitialState: true,
  lastFetched: null,
  lastModified: null,
};

export const CHANGE_SEARCH_TERM = 'copyrightModule/CHANGE_SEARCH_TERM';

export const changeCopyrightModuleSearchTerm = (searchTerm: string) => ({
  type: CHANGE_SEARCH_TERM,
  searchTerm,
  lastModified: Date.now(),
});

export const handleCopyrightModule: SliceReducer<CopyrightModuleState> = (
  state = INITIAL_STATE,
  action,
) => {
  if (!isValidAction(action) || action.type !== CHANGE_SEARCH_TERM) return state;
  return {
    ...state,
    data: { searchTerm: action.searchTerm as string },
    isInitialState: false,
    lastModified: action.lastModified as number,
  };
};

export const copyrightModuleReducer = {
  [COPYRIGHT_MODULE_RESOURCE_NAME]: filterActionsForReducerByStartsWith(
    handleCopyrightModule,
    COPYRIGHT_MODULE_RESOURCE_NAME,
  ),
};

export const selectCopyrightModuleSearchTerm = createSelectorForResourceData(
  COPYRIGHT_MODULE_RESOURCE_NAME,
  INITIAL_STATE,
  'searchTerm',
);
