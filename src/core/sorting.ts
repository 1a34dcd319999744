import { arrangeItems, filterUniqueArray } from './lists';
import { isNumber } from './numbers';
import { isValidString } from './strings';

/** The part of a list's state that stores the user's order of sort criteria. */
export interface SortingState {
  selectedSorting?: readonly string[];
}

/** The saved order, with missing criteria appended in default order and unknown ones dropped. */
export function getSelectedSorting(
  state: SortingState,
  defaults: readonly string[],
): readonly string[] {
  return [...(state.selectedSorting ?? []), ...defaults]
    .filter(filterUniqueArray)
    .filter((key) => defaults.includes(key));
}

/** The order after moving `option` to `index`. */
export function getUpdatedSelectedSorting(
  state: SortingState,
  defaults: readonly string[],
  option: string | undefined,
  index: number | string | undefined,
): readonly string[] {
  const sorting = getSelectedSorting(state, defaults);
  const position = Number(index);
  return isValidString(option) && isNumber(position)
    ? arrangeItems(sorting, option, position)
    : sorting;
}
