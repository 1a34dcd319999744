/** A style that hides whatever overflows a view. */
export const clipOverflow: object = { overflow: 'hidden' };
