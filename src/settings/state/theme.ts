import { createSelector } from 'reselect';
import { selectSettingsCoBrandingStyle } from '@/account/state/settings';
import { isProduction } from '@/core/config';
import { createModuleState } from '@/core/createModuleState';
import { selectAppModeIsDark } from '@/core/state/app';
import type { State, ValueOf } from '@/core/types';
import { DEFAULT_THEME, getThemeObjectToUse, THEMES } from '@/theme/themes';

export const DARK_MODES = {
  DARK: 'dark',
  LIGHT: 'light',
  /** Follows the device. */
  SYSTEM: 'system',
} as const;
export type DarkMode = ValueOf<typeof DARK_MODES>;

export interface ThemeData {
  readonly activeTheme: string;
  readonly darkMode: DarkMode;
}

/** The theme and dark mode that the user chose. */
const theme = createModuleState<ThemeData>({
  name: 'theme',
  initialData: {
    activeTheme: DEFAULT_THEME,
    darkMode: DARK_MODES.LIGHT,
  },
  cache: { scope: 'user' },
});

export const themeSlice = theme.slice;

export const changeActiveTheme = theme.createChange('activeTheme');
export const changeDarkMode = theme.createChange('darkMode');
const selectActiveTheme = theme.createSelect('activeTheme');
export const selectDarkMode = theme.createSelect('darkMode');

/** An account's co-branded theme overrides the user's choice. */
function selectThemeToUse(state: State): string {
  const accountTheme = selectSettingsCoBrandingStyle(state);
  return Object.hasOwn(THEMES, accountTheme) ? accountTheme : selectActiveTheme(state);
}

/** A production build is never dark. */
export function selectDarkModeEnabled(state: State): boolean {
  if (isProduction()) return false;
  const darkMode = selectDarkMode(state);
  return darkMode === DARK_MODES.SYSTEM ? selectAppModeIsDark(state) : darkMode === DARK_MODES.DARK;
}

export const selectThemeObjectToUse = createSelector(
  [selectThemeToUse, selectDarkModeEnabled],
  getThemeObjectToUse,
);
