/** Props for a button that must not take the focus from its text field. */
export const keepFocus: object = {};

/** The `keyboardDismissMode` of lists. */
export const listDismissMode = 'on-drag';
