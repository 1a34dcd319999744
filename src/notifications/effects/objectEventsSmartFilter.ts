/*
 * Passes the action types that change or reset the notifications filter to
 * `createModuleActionsSaga`. A new type has to be added to this list to be handled there.
 */
import { createModuleActionsSaga } from '@/navigation/effects/moduleActions';
import {
  CHANGE_EVENT_STATUS_FILTERS,
  CHANGE_FILTER,
  CHANGE_OBJECTS_SEARCH_TERM,
  CHANGE_SEARCH_TERM,
  CHANGE_SELECTED_INTERVAL,
  CHANGE_SELECTED_OBJECT_IDS,
  RESET,
} from '../state/objectEventsSmartFilter';

export const objectEventsSmartFilterSaga = createModuleActionsSaga([
  CHANGE_EVENT_STATUS_FILTERS,
  CHANGE_FILTER,
  CHANGE_OBJECTS_SEARCH_TERM,
  CHANGE_SEARCH_TERM,
  CHANGE_SELECTED_INTERVAL,
  CHANGE_SELECTED_OBJECT_IDS,
  RESET,
]);
