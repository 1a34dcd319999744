import { selectAddressesSmartFilterIsResetButtonActive } from '@/addresses/state/addressesSmartFilter';
import type { State } from '@/core/types';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { selectMapViewShowAddresses } from '@/map/state/mapView';
import { selectSearchTermByModuleName } from '@/map/state/searchTerm';
import { OBJECT_SMART_FILTER_TABS } from '../model/filterChoices';
import { selectObjectSmartFilterData } from './objectSmartFilter';

/** Hiding or filtering addresses counts as an active filter on the map only. */
const selectIsNoAddressFilterActive = (state: State): boolean =>
  !selectIsMapOpen(state) ||
  (selectMapViewShowAddresses(state) && !selectAddressesSmartFilterIsResetButtonActive(state));

/** Ignores the search term. */
export function selectIsNoObjectSmartFilterActive(state: State): boolean {
  const { filters, objectGroupIds, showAssets, showVehicles } = selectObjectSmartFilterData(state);
  return (
    showAssets &&
    showVehicles &&
    objectGroupIds.length === 0 &&
    !Object.values(filters).includes(true) &&
    selectIsNoAddressFilterActive(state)
  );
}

/** Active on the filter tab when there is something to reset. */
export const selectObjectSmartFilterIsResetButtonActive = (state: State): boolean =>
  selectObjectSmartFilterData(state).selectedTabId === OBJECT_SMART_FILTER_TABS.FILTER_TAB &&
  !selectIsNoObjectSmartFilterActive(state);

/** Whether to badge the filter button, because a filter or search may be hiding objects. */
export const selectObjectSmartFilterShowFilterActive = (state: State): boolean =>
  !selectIsNoObjectSmartFilterActive(state) || selectSearchTermByModuleName(state) !== '';
