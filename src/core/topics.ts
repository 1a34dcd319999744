import { MAIN_TOPIC } from './eventBus';

/** Published when the user presses the tab that is already active. */
export const NAVIGATION_PRESSED_WHEN_FOCUSED = `${MAIN_TOPIC}.navigationPressedWhenFocused`;
