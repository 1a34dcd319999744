import { defineTopic } from './eventBus';

/** The user pressed the tab that is already active. */
export const NAVIGATION_PRESSED_WHEN_FOCUSED = defineTopic('navigationPressedWhenFocused');
