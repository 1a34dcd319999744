import { createSelector } from 'reselect';
import { selectHasViewObjectControlFlag } from '@/account/state/permissions';
import { createListFilter } from '@/core/listFilter';
import { getCounter } from '@/core/lists';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { getObjectIds, isValidObjectPosition } from '@/objects/model/objectGetters';
import { selectObjectsData, selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import {
  createSelectFilteredObjects,
  createSelectFoundObjects,
} from '@/objects/state/filteredObjects';
import { objectsResource } from '@/objects/state/objects';
import { selectFilteredObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { getMapObjects, isTowed } from '../model/mapObjects';
import { selectMapModuleSearchTerm } from './mapModule';

/** An account that may not view objects has no fleet to wait for. */
export const selectFleetLoadStatus = (state: State) =>
  selectHasViewObjectControlFlag(state) && objectsResource.selectIsReadable(state)
    ? selectFilteredObjectsLoadStatus(state)
    : 'loaded';

export const selectMapModuleFoundObjects = createSelectFoundObjects(selectMapModuleSearchTerm);

/** The objects that match the map's filter and search, in the user's sort order. */
export const selectMapModuleObjectsFiltered = createSelectFilteredObjects(
  selectMapModuleFoundObjects,
);

export const selectMapModuleObjectsIdsFiltered = createSelector(
  [selectMapModuleObjectsFiltered],
  getObjectIds,
  keepSameList,
);

/** The counter above the object search results: "3/10". */
export const selectMapModuleSearchObjectsCounter = (state: State): string =>
  getCounter(selectMapModuleObjectsFiltered(state).length, selectObjectsDataValues(state).length);

const HAS_POSITION = { test: isValidObjectPosition };
const selectPlacedObjects = createSelector(
  [selectMapModuleFoundObjects, () => HAS_POSITION],
  createListFilter<EnrichedObject>(),
);

const IS_TOWED = { test: isTowed };
const selectTowedAssets = createSelector(
  [selectPlacedObjects, () => IS_TOWED],
  createListFilter<EnrichedObject>(),
);

export const selectMapModuleObjectsMarkers = createSelector(
  [selectPlacedObjects, selectTowedAssets, selectObjectsData],
  getMapObjects,
  keepSameList,
);
