/** Props that move the focus to a dialog's container. Phones do this natively. */
export const dialogFocus: object = {};
