import { createSelector } from 'reselect';
import { hasObjectSendOrderControlFlag } from '@/account/model/recordPermissions';
import { getCounterIfFiltered } from '@/core/lists';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { isAsset } from '@/objects/model/objectClasses';
import { getObjectIds } from '@/objects/model/objectGetters';
import { selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import { createObjectSearch } from '@/objects/state/objectSearch';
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

const search = createObjectSearch(selectOrderVehicles);

export const prepareAssignmentSearch = search.prepare;

/** The ids of the vehicles that an order can be assigned to and that match the editor's search. */
const selectAssignmentObjectsList = createSelector(
  [search.createSelectMatches(selectOrdersModuleAssignmentSearchTerm)],
  getObjectIds,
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
