import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import { isAndroid } from './device';

/**
 * Light or dark signs in the status bar. The bar itself is clear: what the screen draws beneath it
 * gives the colour, which only a browser is told.
 */
export function setStatusBar(isLight: boolean, _colour?: string): void {
  StatusBar.setBarStyle(isLight ? 'light-content' : 'dark-content');
}

/** Light or dark signs in Android's navigation bar; it is clear as well. */
export function setNavigationBar(isLight: boolean): void {
  if (isAndroid()) NavigationBar.setStyle(isLight ? 'light' : 'dark');
}
