/** For the view around a list that begins at the bottom. */
export const invertedWheel: object = {};
