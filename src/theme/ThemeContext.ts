import { createContext, useContext } from 'react';
import { defaultTheme, type Theme } from './defaultTheme';

/** Components rendered outside a provider (before the store exists) get the default theme. */
export const ThemeContext = createContext<Theme>(defaultTheme);

export const useTheme = (): Theme => useContext(ThemeContext);

const cache = new WeakMap<object, WeakMap<Theme, unknown>>();

/** Calls `create` with the current theme, caching the result per theme. */
export function useStyles<Styles>(create: (theme: Theme) => Styles): Styles {
  const theme = useTheme();
  let byTheme = cache.get(create);
  if (!byTheme) {
    byTheme = new WeakMap();
    cache.set(create, byTheme);
  }
  let styles = byTheme.get(theme) as Styles | undefined;
  if (!styles) {
    styles = create(theme);
    byTheme.set(theme, styles);
  }
  return styles;
}
