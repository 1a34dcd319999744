/** Tells a screen reader which button of several is the chosen one. */
export const asChosen = (isChosen: boolean): object => ({
  accessibilityState: { selected: isChosen },
});
