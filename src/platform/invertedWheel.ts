/** Props for the view around an inverted list. */
export const invertedWheel: object = {};
