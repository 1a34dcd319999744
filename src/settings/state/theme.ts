import { createSelector } from 'reselect';
import { selectSettingsCoBrandingStyle } from '@/account/state/settings';
import { isProduction } from '@/core/config';
import { createModuleState } from '@/core/resource/createModuleState';
import { selectAppModeIsDark } from '@/core/state/app';
import type { State, ValueOf } from '@/core/types';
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

export interface ThemeData {
  readonly activeTheme: string;
  readonly darkMode: DarkMode;
}

const slice = createModuleState<ThemeData>(THEME_RESOURCE_NAME, {
  activeTheme: DEFAULT_THEME,
  darkMode: DARK_MODES.LIGHT,
});

export const themeReducer = slice.reducer;
export const changeActiveTheme = slice.createChange('activeTheme');
export const changeDarkMode = slice.createChange('darkMode');
export const selectActiveTheme = slice.createSelect('activeTheme');
export const selectDarkMode = slice.createSelect('darkMode');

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
