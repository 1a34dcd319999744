import { createSelector } from 'reselect';
import { hasObjectSendOrderControlFlag } from '@/account/model/recordPermissions';
import { getCounterIfFiltered } from '@/core/lists';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { isAsset } from '@/objects/model/objectClasses';
import { getObjectIds } from '@/objects/model/objectGetters';
import { selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import { selectObjectSearch } from '@/objects/state/filteredObjects';
import { createSelectObjectsToPick } from '@/objects/state/objectsToPick';
import {
  selectOrderSmartFilterSelectedObjectIds,
  selectOrderSmartFilterVehicleSearchTerm,
} from './orderSmartFilter';
import { selectOrdersModuleAssignmentSearchTerm } from './ordersModule';

const filterOrderVehicles = (objects: readonly EnrichedObject[]) =>
  objects.filter((object) => hasObjectSendOrderControlFlag(object) && !isAsset(object));

const selectOrderVehicles = createSelector(
  [selectObjectsDataValues],
  filterOrderVehicles,
  keepSameList,
);

/** The ids of the vehicles that an order can be assigned to and that match the editor's search. */
const selectAssignmentObjectsList = createSelector(
  [selectOrderVehicles, selectObjectSearch, selectOrdersModuleAssignmentSearchTerm],
  (vehicles, search, searchTerm) => {
    const criterion = search(searchTerm);
    return getObjectIds(criterion ? vehicles.filter(criterion.test) : vehicles);
  },
  keepSameList,
);

export const selectAssignmentResult = createSelector(
  [selectAssignmentObjectsList, selectOrdersModuleAssignmentSearchTerm],
  (objectIds, searchTerm) => ({ objectIds, query: searchTerm, searchTerm }),
);

export const selectOrderSmartFilterObjects = createSelector(
  [createSelectObjectsToPick(selectOrderSmartFilterVehicleSearchTerm)],
  filterOrderVehicles,
  keepSameList,
);

/** "3/12" if three of twelve vehicles are selected, "12" if none is. */
export const selectOrderSmartFilterObjectsFilterCounter = (state: State): string =>
  getCounterIfFiltered(
    selectOrderSmartFilterSelectedObjectIds(state).length,
    selectOrderVehicles(state).length,
  );
