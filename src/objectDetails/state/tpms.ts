import { createSelector } from 'reselect';
import { keepSameList } from '@/core/sameList';
import { compareObjectsByLabel, compareObjectsByObjectClass } from '@/objects/model/objectSorting';
import { createSelectActiveCouplingsByObjectId } from '@/objects/state/coupledObjects';
import { selectObjectsData } from '@/objects/state/enrichedObjects';

/**
 * The object and those coupled with it, vehicles first. An object that the user may not see comes
 * last, as an empty id.
 */
export const createSelectTpmsDetailsObjectIds = (objectId: string) =>
  createSelector(
    [createSelectActiveCouplingsByObjectId(objectId), selectObjectsData],
    (partners, objects): readonly string[] => {
      if (partners.length === 0) return [objectId];
      const ids = [...new Set([objectId, ...partners.map((partner) => partner.objectId)])];
      const known = ids
        .flatMap((id) => objects[id] ?? [])
        .sort((a, b) => compareObjectsByObjectClass(a, b) || compareObjectsByLabel(a, b));
      return ids.map((_, index) => known[index]?.objectId ?? '');
    },
    keepSameList,
  );
