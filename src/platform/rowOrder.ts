/** Props for the view around a list that recycles its rows. */
export const keepRowOrder: object = {};
