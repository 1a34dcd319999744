import { createSelector } from 'reselect';
import { isNumber } from '../numbers';
import { isEmpty } from '../records';
import { filterActionsForReducerByStartsWith, isValidAction, type SliceReducer } from '../reducers';
import { createSelectorForResource, createSelectorForResourceData } from '../resource/selectors';
import type { State, ValueOf } from '../types';

/** The device-level state of the running app: life cycle, network, colour scheme, keyboard. */
export const APP_RESOURCE_NAME = 'app';

export const APP_STATES = {
  ACTIVE: 'active',
  BACKGROUND: 'background',
  INACTIVE: 'inactive',
} as const;
export type AppState = ValueOf<typeof APP_STATES>;

export const APP_MODES = { DARK: 'dark', LIGHT: 'light' } as const;
export type AppMode = ValueOf<typeof APP_MODES>;

export interface ViewSize {
  readonly height: number;
  readonly width: number;
}

export interface AppSlice {
  readonly data: {
    readonly appState: AppState;
    readonly isKeyboardVisible: boolean;
    /** The signed-in user's saved state has been laid over the store. */
    readonly isUserStateRehydrated: boolean;
    readonly keyboardHeight: number;
    readonly mode: AppMode;
    readonly networkIsConnected: boolean;
    readonly networkType: string;
    readonly viewSize: ViewSize;
  };
  readonly isInitialState: boolean;
  readonly lastModified: number | null | undefined;
}

export const INITIAL_STATE: AppSlice = {
  data: {
    appState: APP_STATES.INACTIVE,
    isKeyboardVisible: false,
    isUserStateRehydrated: false,
    keyboardHeight: 0,
    mode: APP_MODES.LIGHT,
    networkIsConnected: false,
    networkType: 'none',
    viewSize: { height: 0, width: 0 },
  },
  isInitialState: true,
  lastModified: null,
};

export const CHANGE_APP_MODE = 'app/CHANGE_APP_MODE';
export const CHANGE_APP_NETWORK_IS_CONNECTED_SAGA = 'app/CHANGE_APP_NETWORK_IS_CONNECTED_SAGA';
export const CHANGE_APP_NETWORK_IS_CONNECTED = 'app/CHANGE_APP_NETWORK_IS_CONNECTED';
export const CHANGE_APP_NETWORK_TYPE_SAGA = 'app/CHANGE_APP_NETWORK_TYPE_SAGA';
export const CHANGE_APP_NETWORK_TYPE = 'app/CHANGE_APP_NETWORK_TYPE';
export const CHANGE_APP_STATE_TO_ACTIVE = 'app/CHANGE_APP_STATE_TO_ACTIVE';
export const CHANGE_APP_STATE_TO_INACTIVE = 'app/CHANGE_APP_STATE_TO_INACTIVE';
export const CHANGE_APP_STATE_TO_BACKGROUND_SAGA = 'app/CHANGE_APP_STATE_TO_BACKGROUND_SAGA';
export const CHANGE_APP_STATE_TO_BACKGROUND = 'app/CHANGE_APP_STATE_TO_BACKGROUND';
export const CHANGE_IS_KEYBOARD_VISIBLE = 'app/CHANGE_IS_KEYBOARD_VISIBLE';
export const CHANGE_KEYBOARD_HEIGHT = 'app/CHANGE_KEYBOARD_HEIGHT';
export const CHANGE_VIEW_SIZE_SAGA = 'app/CHANGE_VIEW_SIZE_SAGA';
export const CHANGE_VIEW_SIZE = 'app/CHANGE_VIEW_SIZE';
export const REHYDRATE_USER_STATE = 'app/REHYDRATE_USER_STATE';
export const USER_STATE_IS_REHYDRATED = 'app/USER_STATE_IS_REHYDRATED';
export const RESET_APP_STATE = 'app/RESET_APP_STATE';
export const SAVE_COMMON_STATE = 'app/SAVE_COMMON_STATE';
export const SAVE_USER_STATE = 'app/SAVE_USER_STATE';
export const START_POLL_SCHEDULE_SAGA = 'app/START_POLL_SCHEDULE_SAGA';
export const STOP_POLL_SCHEDULE_SAGA = 'app/STOP_POLL_SCHEDULE_SAGA';

const now = () => ({ lastModified: Date.now() });

export const changeAppMode = (mode: AppMode) => ({ type: CHANGE_APP_MODE, mode, ...now() });
export const changeAppNetworkIsConnected = (networkIsConnected: boolean) => ({
  type: CHANGE_APP_NETWORK_IS_CONNECTED_SAGA,
  networkIsConnected,
  ...now(),
});
export const changeAppNetworkType = (networkType: string) => ({
  type: CHANGE_APP_NETWORK_TYPE_SAGA,
  networkType,
  ...now(),
});
export const changeAppStateToActive = () => ({ type: CHANGE_APP_STATE_TO_ACTIVE, ...now() });
export const changeAppStateToInactive = () => ({ type: CHANGE_APP_STATE_TO_INACTIVE, ...now() });
export const changeAppStateToBackGround = () => ({
  type: CHANGE_APP_STATE_TO_BACKGROUND_SAGA,
  ...now(),
});
export const changeIsKeyboardVisible = (isKeyboardVisible: boolean) => ({
  type: CHANGE_IS_KEYBOARD_VISIBLE,
  isKeyboardVisible,
});
export const changeKeyboardHeight = (keyboardHeight: number) => ({
  type: CHANGE_KEYBOARD_HEIGHT,
  keyboardHeight,
});
export const changeViewSize = (viewSize: ViewSize) => ({ type: CHANGE_VIEW_SIZE_SAGA, viewSize });
export const rehydrateAppUserState = (rehydratedUserState: State) => ({
  type: REHYDRATE_USER_STATE,
  rehydratedUserState,
});
export const userStateIsRehydrated = () => ({ type: USER_STATE_IS_REHYDRATED });
export const resetAppState = () => ({ type: RESET_APP_STATE });
export const saveCommonState = () => ({ type: SAVE_COMMON_STATE });
export const saveUserState = () => ({ type: SAVE_USER_STATE });
/** Polls what the current screen and module show. */
export const startPollSchedule = () => ({ type: START_POLL_SCHEDULE_SAGA });
export const stopPollSchedule = () => ({ type: STOP_POLL_SCHEDULE_SAGA });

/** What each action says about the slice's data: a fixed value, or the action's own field. */
const CHANGES: Record<string, Partial<AppSlice['data']> | keyof AppSlice['data']> = {
  [CHANGE_APP_STATE_TO_ACTIVE]: { appState: APP_STATES.ACTIVE },
  [CHANGE_APP_STATE_TO_INACTIVE]: { appState: APP_STATES.INACTIVE },
  [CHANGE_APP_STATE_TO_BACKGROUND]: { appState: APP_STATES.BACKGROUND },
  [USER_STATE_IS_REHYDRATED]: { isUserStateRehydrated: true },
  [CHANGE_APP_NETWORK_IS_CONNECTED]: 'networkIsConnected',
  [CHANGE_APP_NETWORK_TYPE]: 'networkType',
  [CHANGE_APP_MODE]: 'mode',
  [CHANGE_IS_KEYBOARD_VISIBLE]: 'isKeyboardVisible',
  [CHANGE_VIEW_SIZE]: 'viewSize',
  [CHANGE_KEYBOARD_HEIGHT]: 'keyboardHeight',
};

export const handleApp: SliceReducer<AppSlice> = (state = INITIAL_STATE, action) => {
  const change = isValidAction(action) ? CHANGES[action.type] : undefined;
  if (!change) return state;
  return {
    data: {
      ...state.data,
      ...(typeof change === 'string' ? { [change]: action[change] } : change),
    },
    isInitialState: false,
    lastModified: action.lastModified as number | undefined,
  };
};

export const appReducer = {
  [APP_RESOURCE_NAME]: filterActionsForReducerByStartsWith(handleApp, APP_RESOURCE_NAME),
};

export const isDarkMode = (mode: unknown): boolean => mode === APP_MODES.DARK;
export const isLandscapeMode = (viewSize: ViewSize | undefined): boolean =>
  !isEmpty(viewSize) && isNumber(viewSize?.height) && viewSize.height < viewSize.width;
export const isValidAppMode = (value: unknown): value is AppMode =>
  Object.values<unknown>(APP_MODES).includes(value);
export const isValidAppState = (value: unknown): value is AppState =>
  Object.values<unknown>(APP_STATES).includes(value);

const selectData = <Key extends keyof AppSlice['data']>(key: Key) =>
  createSelectorForResourceData(APP_RESOURCE_NAME, INITIAL_STATE, key);

export const selectApp = createSelectorForResource(APP_RESOURCE_NAME, INITIAL_STATE);
export const selectAppState = selectData('appState');
export const selectAppIsKeyboardVisible = selectData('isKeyboardVisible');
export const selectAppKeyboardHeight = selectData('keyboardHeight');
export const selectAppMode = selectData('mode');
export const selectAppModeIsDark = (state: State) => isDarkMode(selectAppMode(state));
export const selectAppNetworkIsConnected = selectData('networkIsConnected');
export const selectAppNetworkType = selectData('networkType');
export const selectIsUserStateRehydrated = selectData('isUserStateRehydrated');
export const selectAppViewSize = selectData('viewSize');

/** The slice as it survives a sign-out: the next user's saved state has yet to be laid over. */
export const selectAppCache = createSelector([selectApp], (app) => ({
  ...app,
  data: { ...app.data, isUserStateRehydrated: false },
}));
