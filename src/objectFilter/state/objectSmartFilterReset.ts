import type { State } from '@/core/types';
import { selectIsNoMapFilterActive } from '@/map/state/mapFilter';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { OBJECT_SMART_FILTER_TABS } from '@/objects/model/filterChoices';
import {
  selectIsNoObjectSmartFilterActive,
  selectObjectSmartFilterSelectedTabId,
} from '@/objects/state/objectSmartFilter';

/** Active on the filter tab when there is something to reset. */
export const selectObjectSmartFilterIsResetButtonActive = (state: State): boolean =>
  selectObjectSmartFilterSelectedTabId(state) === OBJECT_SMART_FILTER_TABS.FILTER_TAB &&
  !(selectIsMapOpen(state)
    ? selectIsNoMapFilterActive(state)
    : selectIsNoObjectSmartFilterActive(state));
