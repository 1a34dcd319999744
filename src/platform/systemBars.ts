import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import { isAndroid } from './device';

/**
 * Sets light or dark status bar icons. The bar is transparent on phones, so only browsers use the
 * colour.
 */
export function setStatusBar(isLight: boolean, _colour?: string): void {
  StatusBar.setBarStyle(isLight ? 'light-content' : 'dark-content');
}

/** Sets light or dark icons in Android's navigation bar. */
export function setNavigationBar(isLight: boolean): void {
  if (isAndroid()) NavigationBar.setStyle(isLight ? 'light' : 'dark');
}
