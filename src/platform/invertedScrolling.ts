/** Props for the view around an inverted list. */
export const invertedWheel: object = {};

/** Props for the inverted list itself. */
export const invertedKeys: object = {};
