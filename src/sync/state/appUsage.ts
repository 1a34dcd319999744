import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import { createSelectorForResourceData } from '@/core/resource/selectors';

/** How long the app has been used on this device, whoever was signed in. */
export const APP_USAGE_RESOURCE_NAME = 'appUsage';

export interface AppUsageState {
  readonly data: {
    /** When the time being counted began; 0 while the app is not in use. */
    readonly lastSaveTime: number;
    /** What has been counted before that, in milliseconds. */
    readonly usageTimeMs: number;
  };
  readonly lastModified: number | null;
}

export const INITIAL_STATE: AppUsageState = {
  data: { lastSaveTime: 0, usageTimeMs: 0 },
  lastModified: null,
};

export const UPDATE_APP_USAGE = 'appUsage/UPDATE_APP_USAGE';
export const UPDATE_SAVE_TIME = 'appUsage/UPDATE_SAVE_TIME';

const now = () => ({ lastModified: Date.now() });

export const updateAppUsage = (newSaveTime: number, newUsageTimeMs: number) => ({
  type: UPDATE_APP_USAGE,
  newSaveTime,
  newUsageTimeMs,
  ...now(),
});
export const updateSaveTime = (newSaveTime: number) => ({
  type: UPDATE_SAVE_TIME,
  newSaveTime,
  ...now(),
});

export const handleAppUsage: SliceReducer<AppUsageState> = (state = INITIAL_STATE, action) => {
  if (!isValidAction(action)) return state;
  const change = (data: Partial<AppUsageState['data']>): AppUsageState => ({
    ...state,
    data: { ...state.data, ...data },
    lastModified: action.lastModified as number,
  });
  const lastSaveTime = action.newSaveTime as number;
  switch (action.type) {
    case UPDATE_APP_USAGE:
      return change({ lastSaveTime, usageTimeMs: action.newUsageTimeMs as number });
    case UPDATE_SAVE_TIME:
      return change({ lastSaveTime });
    default:
      return state;
  }
};

export const appUsageReducer = {
  [APP_USAGE_RESOURCE_NAME]: filterActionsForReducerByStartsWith(
    handleAppUsage,
    APP_USAGE_RESOURCE_NAME,
  ),
};

export const selectAppUsageData = createSelectorForResourceData(
  APP_USAGE_RESOURCE_NAME,
  INITIAL_STATE,
);
export const selectAppUsageTimeMs = createSelectorForResourceData(
  APP_USAGE_RESOURCE_NAME,
  INITIAL_STATE,
  'usageTimeMs',
);
