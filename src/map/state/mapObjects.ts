import { createSelector } from 'reselect';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { isAsset } from '@/objects/model/objectClasses';
import { isValidPosition } from '@/objects/model/positions';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { createSelectFilteredObjects, getObjectIds } from '@/objects/state/filteredObjects';
import { keepSameList } from '@/objects/state/sameList';
import { selectMapModuleSearchTerm } from './mapModule';

/** The objects that pass the filter and the search of the map, in the user's order. */
export const selectMapModuleObjectsFiltered =
  createSelectFilteredObjects(selectMapModuleSearchTerm);

export const selectMapModuleObjectsIdsFiltered = createSelector(
  [selectMapModuleObjectsFiltered],
  getObjectIds,
  keepSameList,
);

/** What the map draws: an asset brings along what pulls it, also if the filter leaves that out. */
export const selectMapModuleObjectsMarkers = createSelector(
  [selectMapModuleObjectsFiltered, selectObjectsData],
  (filtered, objects): readonly EnrichedObject[] => {
    const markers = new Set(filtered.filter(({ position }) => isValidPosition(position)));
    for (const marker of markers) {
      if (!isAsset(marker)) continue;
      for (const { objectId } of marker.couplings) {
        const partner = objects[objectId];
        if (partner) markers.add(partner);
      }
    }
    return [...markers];
  },
  keepSameList,
);
