import { defineAction } from '../defineAction';
import { defineSlice } from '../defineSlice';
import { type DataSlice, selectField, withData } from '../sliceData';
import type { State, ValueOf } from '../types';

export const APP_STATES = {
  ACTIVE: 'active',
  BACKGROUND: 'background',
  INACTIVE: 'inactive',
} as const;
export type AppState = ValueOf<typeof APP_STATES>;

export const APP_MODES = { DARK: 'dark', LIGHT: 'light' } as const;
export type AppMode = ValueOf<typeof APP_MODES>;

interface AppData {
  readonly appState: AppState;
  readonly isKeyboardVisible: boolean;
  /** The signed-in user's persisted state has been merged into the store. */
  readonly isUserStateRehydrated: boolean;
  readonly mode: AppMode;
  readonly networkIsConnected: boolean;
  readonly networkType: string;
}

export const changeAppMode = defineAction('app/CHANGE_APP_MODE', (mode: AppMode) => ({ mode }));
/** The device's report, which often repeats itself. Sagas wait for `networkIsConnectedChanged`. */
export const changeAppNetworkIsConnected = defineAction(
  'app/CHANGE_APP_NETWORK_IS_CONNECTED_SAGA',
  (networkIsConnected: boolean) => ({ networkIsConnected }),
);
export const networkIsConnectedChanged = defineAction(
  'app/CHANGE_APP_NETWORK_IS_CONNECTED',
  (networkIsConnected: boolean) => ({ networkIsConnected }),
);
export const changeAppNetworkType = defineAction(
  'app/CHANGE_APP_NETWORK_TYPE',
  (networkType: string) => ({ networkType }),
);
/** The state at launch. It is not a change, so nothing is refreshed or saved. */
export const initAppState = defineAction('app/INIT_APP_STATE', (appState: AppState) => ({
  appState,
}));
export const changeAppStateToActive = defineAction('app/CHANGE_APP_STATE_TO_ACTIVE');
export const changeAppStateToInactive = defineAction('app/CHANGE_APP_STATE_TO_INACTIVE');
/** Saves the state and stops the polls; `appEnteredBackground` follows. */
export const changeAppStateToBackGround = defineAction('app/CHANGE_APP_STATE_TO_BACKGROUND_SAGA');
export const appEnteredBackground = defineAction('app/CHANGE_APP_STATE_TO_BACKGROUND');
export const changeIsKeyboardVisible = defineAction(
  'app/CHANGE_IS_KEYBOARD_VISIBLE',
  (isKeyboardVisible: boolean) => ({ isKeyboardVisible }),
);
export const rehydrateAppUserState = defineAction(
  'app/REHYDRATE_USER_STATE',
  (rehydratedUserState: State) => ({ rehydratedUserState }),
);
export const userStateIsRehydrated = defineAction('app/USER_STATE_IS_REHYDRATED');
export const resetAppState = defineAction('app/RESET_APP_STATE');
export const saveCommonState = defineAction('app/SAVE_COMMON_STATE');
export const saveUserState = defineAction('app/SAVE_USER_STATE');
/** Starts polling what the current screen and module show. */
export const startPollSchedule = defineAction('app/START_POLL_SCHEDULE_SAGA');
export const stopPollSchedule = defineAction('app/STOP_POLL_SCHEDULE_SAGA');

/** The running app on its device: life cycle, network, colour scheme, keyboard. */
export const appSlice = defineSlice<DataSlice<AppData>>({
  name: 'app',
  initialState: {
    data: {
      appState: APP_STATES.INACTIVE,
      isKeyboardVisible: false,
      isUserStateRehydrated: false,
      mode: APP_MODES.LIGHT,
      networkIsConnected: false,
      networkType: 'none',
    },
  },
  handlers: (on) => [
    on(initAppState, (app, { appState }) => withData(app, { appState })),
    on(changeAppStateToActive, (app) => withData(app, { appState: APP_STATES.ACTIVE })),
    on(changeAppStateToInactive, (app) => withData(app, { appState: APP_STATES.INACTIVE })),
    on(appEnteredBackground, (app) => withData(app, { appState: APP_STATES.BACKGROUND })),
    on(userStateIsRehydrated, (app) => withData(app, { isUserStateRehydrated: true })),
    on(networkIsConnectedChanged, (app, { networkIsConnected }) =>
      withData(app, { networkIsConnected }),
    ),
    on(changeAppNetworkType, (app, { networkType }) => withData(app, { networkType })),
    on(changeAppMode, (app, { mode }) => withData(app, { mode })),
    on(changeIsKeyboardVisible, (app, { isKeyboardVisible }) =>
      withData(app, { isKeyboardVisible }),
    ),
  ],
});

export const isValidAppMode = (value: unknown): value is AppMode =>
  Object.values<unknown>(APP_MODES).includes(value);
export const isValidAppState = (value: unknown): value is AppState =>
  Object.values<unknown>(APP_STATES).includes(value);

export const selectAppState = selectField(appSlice, 'appState');
export const selectAppIsKeyboardVisible = selectField(appSlice, 'isKeyboardVisible');
const selectAppMode = selectField(appSlice, 'mode');
export const selectAppModeIsDark = (state: State) => selectAppMode(state) === APP_MODES.DARK;
export const selectAppNetworkIsConnected = selectField(appSlice, 'networkIsConnected');
export const selectAppNetworkType = selectField(appSlice, 'networkType');
export const selectIsUserStateRehydrated = selectField(appSlice, 'isUserStateRehydrated');

/** The slice after a sign-out: the next user's state has yet to be rehydrated. */
export const selectAppCache = (state: State) =>
  withData(appSlice.select(state), { isUserStateRehydrated: false });
