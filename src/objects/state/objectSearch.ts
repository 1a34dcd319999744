import { createSelector } from 'reselect';
import type { Slots } from '@/core/listFilter';
import { createListSearch } from '@/core/listSearch';
import type { Records } from '@/core/records';
import { keepLast, keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { EnrichedObject } from '../model/enrichedObject';
import { createObjectSearchTexts } from '../model/searchObjects';
import { selectObjectsDataValues, selectObjectsObjectIds } from './enrichedObjects';
import { selectObjectTextOptions } from './objectTextOptions';

const selectTexts = createSelector([selectObjectTextOptions], createObjectSearchTexts, keepLast);

/** Creates the search for a list of objects. All lists and pickers match the same texts. */
export const createObjectSearch = (selectObjects: (state: State) => Slots<EnrichedObject>) =>
  createListSearch(selectObjects, (state, searchTerm) => selectTexts(state)(searchTerm));

const selectLabels = createSelector(
  [selectObjectsDataValues],
  (objects) => objects.map(({ label }) => label),
  keepSameList,
);

/** For lists that are searched by vehicle name. Keeps its identity while the vehicles move. */
export const selectObjectLabelsById = createSelector(
  [selectObjectsObjectIds, selectLabels],
  (ids, labels): Records<string> =>
    Object.fromEntries(ids.map((id, index) => [id, labels[index] || HTML_ENTITIES.MDASH])),
  keepLast,
);
