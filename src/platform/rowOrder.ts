/** For the view around a list whose rows are reused. */
export const keepRowOrder: object = {};
