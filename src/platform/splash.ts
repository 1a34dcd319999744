import * as SplashScreen from 'expo-splash-screen';

/** Keeps the splash screen up until the first screen is ready. */
export async function keepSplashScreen(): Promise<void> {
  SplashScreen.setOptions({ fade: true, duration: 200 });
  await SplashScreen.preventAutoHideAsync();
}

export const hideSplashScreen = (): Promise<void> => SplashScreen.hideAsync();
