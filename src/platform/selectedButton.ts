/** Props that mark a button as selected for screen readers. */
export const getSelectedProps = (isSelected: boolean): object => ({
  accessibilityState: { selected: isSelected },
});
