import type { State } from '@/core/types';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { selectMapViewShowAddresses } from '@/map/state/mapView';
import { selectSearchTermByModuleName } from '@/map/state/searchTerm';
import { OBJECT_SMART_FILTER_TABS } from '../model/filterChoices';
import { selectObjectSmartFilterData } from './objectSmartFilter';

/** The map shows addresses too: what narrows them counts there. */
const selectIsNoAddressFilterActive = (state: State): boolean =>
  !selectIsMapOpen(state) || selectMapViewShowAddresses(state);

/** Whether the open module shows all that it could; what is sought there does not count. */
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

/** There is something to reset, and it is in sight. */
export const selectObjectSmartFilterIsResetButtonActive = (state: State): boolean =>
  selectObjectSmartFilterData(state).selectedTabId === OBJECT_SMART_FILTER_TABS.FILTER_TAB &&
  !selectIsNoObjectSmartFilterActive(state);

/** The mark on the filter button: some objects may be missing from the list. */
export const selectObjectSmartFilterShowFilterActive = (state: State): boolean =>
  !selectIsNoObjectSmartFilterActive(state) || selectSearchTermByModuleName(state) !== '';
