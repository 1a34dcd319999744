import { selectAddressesSmartFilterIsResetButtonActive } from '@/addresses/state/addressesSmartFilter';
import { getCounter } from '@/core/lists';
import type { State } from '@/core/types';
import { selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import { selectIsNoObjectSmartFilterActive } from '@/objects/state/objectSmartFilter';
import { selectMapModuleAddresses, selectMapModuleAddressesFiltered } from './mapAddresses';
import { selectMapModuleSearchTerm } from './mapModule';
import { selectMapModuleObjectsFiltered } from './mapObjects';
import { selectMapViewShowAddresses } from './mapView';

/** Ignores the search term. */
export const selectIsNoMapFilterActive = (state: State): boolean =>
  selectIsNoObjectSmartFilterActive(state) &&
  selectMapViewShowAddresses(state) &&
  !selectAddressesSmartFilterIsResetButtonActive(state);

/** Whether to badge the filter button, because a filter or search may be hiding something. */
export const selectMapModuleShowFilterActive = (state: State): boolean =>
  !selectIsNoMapFilterActive(state) || selectMapModuleSearchTerm(state) !== '';

/** The matching objects and addresses out of all that the map could show. */
export const selectMapModuleCounter = (state: State): string =>
  getCounter(
    selectMapModuleObjectsFiltered(state).length + selectMapModuleAddressesFiltered(state).length,
    selectObjectsDataValues(state).length + selectMapModuleAddresses(state).length,
  );
