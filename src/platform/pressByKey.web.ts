/** Browsers focus an inline link, but leave handling Enter to the page. */
export const pressByKey = (press: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') press();
  },
});
