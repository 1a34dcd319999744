import type { ViewStyle } from 'react-native';

const hidden = { pointerEvents: 'none', visibility: 'hidden' } as const;

/** Invisible, and unreachable by mouse and keyboard. */
export const HIDDEN_SCREEN_STYLE: ViewStyle = hidden;

/**
 * Stops the stack from hiding screens with `display: none`. Their lists would measure rows as zero
 * height, render thousands of them and lose their scroll position.
 */
export const STACK_OPTIONS = { presentation: 'transparentModal' } as const;
