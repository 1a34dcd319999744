import Constants from 'expo-constants';

export const PLATFORMS = { ANDROID: 'android', IOS: 'ios', DEFAULT: 'default' } as const;

/** Where Android and iOS differ, the browser follows Android. */
export const isAndroid = (): boolean => false;
export const isIos = (): boolean => false;

const BROWSERS = [
  ['Edge', /Edg\/([\d.]+)/],
  ['Firefox', /Firefox\/([\d.]+)/],
  ['Chrome', /Chrome\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
] as const;

function getBrowser(): { name: string; version: string } {
  for (const [name, pattern] of BROWSERS) {
    const version = pattern.exec(navigator.userAgent)?.[1];
    if (version) return { name, version };
  }
  return { name: 'Browser', version: '' };
}

export const getBrand = (): string => 'Browser';
export const getModel = (): string => getBrowser().name;
export const getSystemName = (): string => 'Web';
export const getSystemVersion = (): string => getBrowser().version;
export const getVersion = (): string => Constants.expoConfig?.version ?? '';
export const getBuildNumber = (): string => Constants.expoConfig?.ios?.buildNumber ?? '';
export const getBundleId = (): string => Constants.expoConfig?.ios?.bundleIdentifier ?? '';

export const hasNotch = (): boolean => false;

// Computed once, so that rotating or resizing the window does not change the device type.
const MIN_TABLET_SIDE = 600;
const tablet = Math.min(window.innerWidth, window.innerHeight) >= MIN_TABLET_SIDE;
export const isTablet = (): boolean => tablet;

export const getDevice = (): string =>
  `${getBrand()} ${getModel()} - ${getSystemName()} ${getSystemVersion()}`;
