/** Browsers handle their keyboard themselves. */
export const reopenKeyboard = (): void => {};
