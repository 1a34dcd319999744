/** With `hidden`, the browser would scroll the view to reveal a child that takes the focus. */
export const clipOverflow: object = { overflow: 'clip' };
