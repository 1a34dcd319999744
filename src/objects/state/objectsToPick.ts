import { createSelector } from 'reselect';
import { createSorter } from '@/core/ranking';
import type { EnrichedObject } from '../model/enrichedObject';
import { createObjectSortKeys } from '../model/objectSorting';
import { selectObjectsDataValues } from './enrichedObjects';
import { createObjectSearch } from './objectSearch';

const LABEL_KEYS = createObjectSortKeys(['label'], {});

const selectObjectsByLabel = createSelector(
  [selectObjectsDataValues, () => LABEL_KEYS],
  createSorter<EnrichedObject>(),
);

const search = createObjectSearch(selectObjectsByLabel);

export const prepareObjectsToPick = search.prepare;

/** Creates a selector for an object picker: the objects that match the search, sorted by label. */
export const createSelectObjectsToPick = search.createSelectMatches;
