import { arrangeItems, filterUniqueArray, isValidArray } from './lists';
import { isNumber } from './numbers';
import { isValidString } from './strings';

/** Where a list keeps the order in which the user ranked its sort criteria. */
export interface SortingState {
  selectedSorting?: readonly string[];
}

/** The user's order of criteria; those he never ranked follow in default order, unknown ones drop out. */
export function getSelectedSorting(
  state: SortingState = {},
  defaults: readonly string[] = [],
  sanitize = true,
): readonly string[] {
  const saved = (state.selectedSorting ?? []).filter(Boolean);
  if (!sanitize) return isValidArray<string>(saved) ? saved : defaults;
  return [...saved, ...defaults].filter(filterUniqueArray).filter((key) => defaults.includes(key));
}

/** The order after the user moved one criterion to another place. */
export function getUpdatedSelectedSorting(
  state: SortingState,
  defaults: readonly string[],
  option: string | undefined,
  index: number | string | undefined,
  sanitize = true,
): readonly string[] {
  const sorting = getSelectedSorting(state, defaults, sanitize);
  const position = Number(index);
  return isValidString(option) && isNumber(position)
    ? arrangeItems(sorting, option, position)
    : sorting;
}
