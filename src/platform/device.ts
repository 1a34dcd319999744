import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const PLATFORMS = { ANDROID: 'android', IOS: 'ios', DEFAULT: 'default' } as const;

export const isAndroid = (): boolean => Platform.OS === PLATFORMS.ANDROID;
export const isIos = (): boolean => Platform.OS === PLATFORMS.IOS;

export const getBrand = (): string => Device.brand ?? '';
export const getModel = (): string => Device.modelName ?? '';
export const getSystemName = (): string => Device.osName ?? '';
export const getSystemVersion = (): string => Device.osVersion ?? '';
export const getVersion = (): string =>
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
export const getBuildNumber = (): string => Application.nativeBuildVersion ?? '';
export const getBundleId = (): string => Application.applicationId ?? '';

/** A status bar taller than the classic 24 points implies a notch. */
export const hasNotch = (): boolean => Constants.statusBarHeight > 24;
export const isTablet = (): boolean => Device.deviceType === Device.DeviceType.TABLET;

/** A one-line description of the device, for feedback. */
export const getDevice = (): string =>
  `${getBrand()} ${getModel()} - ${getSystemName()} ${getSystemVersion()}`;
