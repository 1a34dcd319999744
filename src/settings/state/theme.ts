import { createSelector } from 'reselect';
import { selectSettingsCoBrandingStyle } from '@/account/state/settings';
import { isProduction } from '@/core/config';
import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { createSelectorForResourceData } from '@/core/resource/selectors';
import type { State, ValueOf } from '@/core/types';
import { selectAppModeIsDark } from '@/sync/state/app';
import { DEFAULT_THEME, getThemeObjectToUse, THEMES } from '@/theme/themes';

/** The look that the user chose. */
export const THEME_RESOURCE_NAME = 'theme';

export const DARK_MODES = {
  DARK: 'dark',
  LIGHT: 'light',
  /** As the device has it. */
  SYSTEM: 'system',
} as const;
export type DarkMode = ValueOf<typeof DARK_MODES>;

export type ThemeState = ResourceState<{
  readonly activeTheme: string;
  readonly darkMode: DarkMode;
}>;

export const INITIAL_STATE: ThemeState = {
  data: { activeTheme: DEFAULT_THEME, darkMode: DARK_MODES.LIGHT },
  etag: null,
  fetchState: STATE_FETCH_STATES.IDLE,
  isInitialState: true,
  lastFetched: null,
  lastModified: null,
};

export const CHANGE_ACTIVE_THEME = 'theme/CHANGE_ACTIVE_THEME';
export const CHANGE_DARK_MODE = 'theme/CHANGE_DARK_MODE';

const now = () => ({ lastModified: Date.now() });

export const changeActiveTheme = (activeTheme: string) => ({
  type: CHANGE_ACTIVE_THEME,
  activeTheme,
  ...now(),
});
export const changeDarkMode = (darkMode: DarkMode) => ({
  type: CHANGE_DARK_MODE,
  darkMode,
  ...now(),
});

export const handleTheme: SliceReducer<ThemeState> = (state = INITIAL_STATE, action) => {
  if (!isValidAction(action)) return state;
  const change = (data: Partial<ThemeState['data']>): ThemeState => ({
    ...state,
    data: { ...state.data, ...data },
    isInitialState: false,
    lastModified: action.lastModified as number,
  });
  switch (action.type) {
    case CHANGE_ACTIVE_THEME:
      return change({ activeTheme: action.activeTheme as string });
    case CHANGE_DARK_MODE:
      return change({ darkMode: action.darkMode as DarkMode });
    default:
      return state;
  }
};

export const themeReducer = {
  [THEME_RESOURCE_NAME]: filterActionsForReducerByStartsWith(handleTheme, THEME_RESOURCE_NAME),
};

export const selectActiveTheme = createSelectorForResourceData(
  THEME_RESOURCE_NAME,
  INITIAL_STATE,
  'activeTheme',
);
export const selectDarkMode = createSelectorForResourceData(
  THEME_RESOURCE_NAME,
  INITIAL_STATE,
  'darkMode',
);

/** An account with a look of its own wears that, whatever the user chose. */
export function selectThemeToUse(state: State): string {
  const accountTheme = selectSettingsCoBrandingStyle(state);
  return Object.hasOwn(THEMES, accountTheme) ? accountTheme : selectActiveTheme(state);
}

/** A production build is never dark. */
export function selectDarkModeEnabled(state: State): boolean {
  if (isProduction()) return false;
  const darkMode = selectDarkMode(state);
  return darkMode === DARK_MODES.SYSTEM ? selectAppModeIsDark(state) : darkMode === DARK_MODES.DARK;
}

/** What the theme provider hands to every widget. */
export const selectThemeObjectToUse = createSelector(
  [selectThemeToUse, selectDarkModeEnabled],
  getThemeObjectToUse,
);
