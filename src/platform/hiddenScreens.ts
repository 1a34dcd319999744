import type { ViewStyle } from 'react-native';

/** The native navigators detach hidden screens themselves. */
export const HIDDEN_SCREEN_STYLE: ViewStyle = {};
export const STACK_OPTIONS = {};
