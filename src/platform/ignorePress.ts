/** Call at the end of a gesture that started on a button. Phones cancel the press natively. */
export const ignorePress = (): void => {};
