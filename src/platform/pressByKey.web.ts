/** A browser gives words in a text the focus, and leaves the Enter key to the page. */
export const pressByKey = (press: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') press();
  },
});
