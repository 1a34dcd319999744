import { darkModeTheme } from './darkMode';
import { defaultTheme, type Theme } from './defaultTheme';
import { markVaneTheme, pelmoraTheme, qVexaTheme, torgaLineTheme } from './editions';

export const DEFAULT_THEME = 'default';
const PELMORA_THEME = 'pelmora';
const TORGA_LINE_THEME = 'TorgaLine';
const MARK_VANE_THEME = 'MarkVane';
export const Q_VEXA_THEME = 'qVexa';

/** In the order of the developer theme picker. */
export const THEMES: Readonly<Record<string, Theme>> = {
  [PELMORA_THEME]: pelmoraTheme,
  [TORGA_LINE_THEME]: torgaLineTheme,
  [DEFAULT_THEME]: defaultTheme,
  [MARK_VANE_THEME]: markVaneTheme,
  [Q_VEXA_THEME]: qVexaTheme,
};

const darkThemes = new Map<Theme, Theme>();

/** Returns a stable object per theme and mode, because styles are cached by its identity. */
export function getThemeObjectToUse(name: string, isDarkModeEnabled: boolean): Theme {
  const theme = (Object.hasOwn(THEMES, name) && THEMES[name]) || defaultTheme;
  if (!isDarkModeEnabled) return theme;
  const darkTheme = darkThemes.get(theme) ?? { ...theme, ...darkModeTheme };
  darkThemes.set(theme, darkTheme);
  return darkTheme;
}
