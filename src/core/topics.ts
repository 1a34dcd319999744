import { MAIN_TOPIC } from './eventBus';

/** The button of the tab that is shown already was pressed again. */
export const NAVIGATION_PRESSED_WHEN_FOCUSED = `${MAIN_TOPIC}.navigationPressedWhenFocused`;
