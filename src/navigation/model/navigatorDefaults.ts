import { STACK_OPTIONS } from '@/platform/hiddenScreens';

/** Screens render their own header and change without a transition. */
export const NAVIGATOR_DEFAULT_PROPS = {
  screenOptions: { animation: 'none', headerShown: false },
} as const;

export const STACK_DEFAULT_PROPS = {
  screenOptions: {
    ...NAVIGATOR_DEFAULT_PROPS.screenOptions,
    ...STACK_OPTIONS,
    // On by default from iOS 26 on, where dragging a map to the right would close its screen.
    fullScreenGestureEnabled: false,
  },
} as const;
