import type { ViewStyle } from 'react-native';

/** A hidden screen is taken off the view tree by the navigators themselves. */
export const HIDDEN_SCREEN_STYLE: ViewStyle = {};
export const STACK_OPTIONS = {};
