/** What makes a link within a text answer the keyboard; a device does so by itself. */
export const pressByKey = (_press: () => void): object => ({});
