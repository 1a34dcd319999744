/** What a button takes on that must not take the focus from the text field it belongs to. */
export const keepFocus: object = {};

/** When a scrolled list puts the keyboard away. */
export const listDismissMode = 'on-drag';
