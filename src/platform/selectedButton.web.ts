/** ARIA does not allow `aria-selected` on buttons, so `aria-current` is used. */
export const getSelectedProps = (isSelected: boolean): object =>
  isSelected ? { 'aria-current': true } : {};
