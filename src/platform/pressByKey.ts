/** Props that make an inline link respond to the keyboard. Phones do this natively. */
export const pressByKey = (_press: () => void): object => ({});
