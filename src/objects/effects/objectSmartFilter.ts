/*
 * Passes the actions of the object filter on to the module they belong to. Most go through the
 * saga made by `createModuleActionsSaga`. A search text and a sorting position must first be
 * translated with the help of the store, which the two sagas below do before they send the final
 * action.
 */
import { select, takeEvery } from 'typed-redux-saga';
import { getSelectedSorting } from '@/core/sorting';
import type { AnyAction } from '@/core/types';
import {
  addModuleNameToActionSaga,
  createModuleActionsSaga,
} from '@/navigation/effects/moduleActions';
import {
  OBJECT_SMART_FILTER_SECTIONS,
  OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
} from '../model/filterChoices';
import {
  CHANGE_ASSET_GROUP_SEARCH_TERM,
  CHANGE_FILTER,
  CHANGE_LIST_APPEARANCE,
  CHANGE_OBJECT_GROUP_IDS,
  CHANGE_SEARCH_TERM_SAGA,
  CHANGE_SECTION,
  CHANGE_SELECTED_SORTING,
  CHANGE_SELECTED_SORTING_SAGA,
  CHANGE_SELECTED_TAB_ID,
  CHANGE_VEHICLE_GROUP_SEARCH_TERM,
  RESET,
  selectObjectSmartFilterData,
  selectObjectSmartFilterSection,
  selectObjectSmartFilterSelectedSorting,
  TOGGLE_OBJECT_GROUPS,
  TOGGLE_SHOW_ASSETS,
  TOGGLE_SHOW_VEHICLES,
  TOGGLE_VISIBILITY,
} from '../state/objectSmartFilter';

/** Vehicle groups and asset groups are searched apart: the list that is open gets the text. */
export function* changeSearchTermSaga(action: AnyAction) {
  const section = yield* select(selectObjectSmartFilterSection);
  const [type, field] =
    section === OBJECT_SMART_FILTER_SECTIONS.VEHICLES_SECTION
      ? [CHANGE_VEHICLE_GROUP_SEARCH_TERM, 'vehicleGroupSearchTerm']
      : [CHANGE_ASSET_GROUP_SEARCH_TERM, 'assetGroupSearchTerm'];
  // The text is added under the name of the field that belongs to the section; `searchTerm` stays
  // in the action.
  yield* addModuleNameToActionSaga(type, { ...action, [field]: action.searchTerm });
}

/** The user counts only the criteria that he sees; the stored order holds the hidden ones too. */
export function* changeSelectedSortingSaga(action: AnyAction) {
  const shown = yield* select(selectObjectSmartFilterSelectedSorting);
  const choices = yield* select(selectObjectSmartFilterData);
  const all = getSelectedSorting(choices, OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER);
  const goal = shown[action.sortingIndex as number];
  // With A, B, C stored and B, C shown, position 1 means C, which is position 2 in the stored
  // order. A position behind the last shown criterion finds no goal and becomes 3, the place
  // behind all stored ones.
  yield* addModuleNameToActionSaga(CHANGE_SELECTED_SORTING, {
    ...action,
    sortingIndex: goal ? all.indexOf(goal) : all.length,
  });
}

/**
 * The actions for search texts and sorting are not listed, because their content is worked out
 * above.
 */
const moduleActionsSaga = createModuleActionsSaga([
  CHANGE_FILTER,
  CHANGE_LIST_APPEARANCE,
  CHANGE_OBJECT_GROUP_IDS,
  CHANGE_SECTION,
  CHANGE_SELECTED_TAB_ID,
  RESET,
  TOGGLE_OBJECT_GROUPS,
  TOGGLE_SHOW_ASSETS,
  TOGGLE_SHOW_VEHICLES,
  TOGGLE_VISIBILITY,
]);

export function* objectSmartFilterSaga() {
  yield* moduleActionsSaga();
  yield* takeEvery(CHANGE_SEARCH_TERM_SAGA, changeSearchTermSaga);
  yield* takeEvery(CHANGE_SELECTED_SORTING_SAGA, changeSelectedSortingSaga);
}
