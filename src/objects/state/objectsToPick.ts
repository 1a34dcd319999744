import { createSelector } from 'reselect';
import { createSorter } from '@/core/ranking';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import type { EnrichedObject } from '../model/enrichedObject';
import { createObjectSortKeys } from '../model/objectSorting';
import { selectObjectsDataValues } from './enrichedObjects';
import { selectObjectSearch } from './filteredObjects';

const LABEL_KEYS = createObjectSortKeys(['label'], {});

const selectObjectsByLabel = createSelector(
  [selectObjectsDataValues, () => LABEL_KEYS],
  createSorter<EnrichedObject>(),
);

/** Creates a selector for an object picker: the objects that match the search, sorted by label. */
export const createSelectObjectsToPick = (selectSearchTerm: (state: State) => string) =>
  createSelector(
    [selectObjectsByLabel, selectObjectSearch, selectSearchTerm],
    (objects, search, searchTerm) => {
      const criterion = search(searchTerm);
      return criterion ? objects.filter(criterion.test) : objects;
    },
    keepSameList,
  );
