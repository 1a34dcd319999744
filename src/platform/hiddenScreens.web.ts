import type { ViewStyle } from 'react-native';

const hidden = { pointerEvents: 'none', visibility: 'hidden' } as const;

/** Out of reach of the eye, the mouse and the keyboard. */
export const HIDDEN_SCREEN_STYLE: ViewStyle = hidden;

/**
 * Has the stack leave hidden screens where they are. It would take away their size: lists then
 * measure their rows as nothing, draw thousands of them, and forget how far they were scrolled.
 */
export const STACK_OPTIONS = { presentation: 'transparentModal' } as const;
