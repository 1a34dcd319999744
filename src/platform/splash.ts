import * as SplashScreen from 'expo-splash-screen';

/** Keeps the start picture until the first screen can be shown. */
export async function keepSplashScreen(): Promise<void> {
  SplashScreen.setOptions({ fade: true, duration: 200 });
  await SplashScreen.preventAutoHideAsync();
}

export const hideSplashScreen = (): Promise<void> => SplashScreen.hideAsync();
