import { STACK_OPTIONS } from '@/platform/hiddenScreens';

/** Screens render their own header, change without a transition and are frozen while hidden. */
export const NAVIGATOR_DEFAULT_PROPS = {
  screenOptions: { animation: 'none', freezeOnBlur: true, headerShown: false },
} as const;

export const STACK_DEFAULT_PROPS = {
  screenOptions: { ...NAVIGATOR_DEFAULT_PROPS.screenOptions, ...STACK_OPTIONS },
} as const;
