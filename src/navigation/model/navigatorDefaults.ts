import { STACK_OPTIONS } from '@/platform/hiddenScreens';

/**
 * How every navigator of the app looks and moves: screens draw their own header, follow each other
 * without a transition, and stand still while they are hidden.
 */
export const NAVIGATOR_DEFAULT_PROPS = {
  screenOptions: { animation: 'none', freezeOnBlur: true, headerShown: false },
} as const;

export const STACK_DEFAULT_PROPS = {
  screenOptions: { ...NAVIGATOR_DEFAULT_PROPS.screenOptions, ...STACK_OPTIONS },
} as const;
