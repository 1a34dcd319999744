/*
 * Counts vehicles and assets separately, for the objects that match the module's filter and search
 * as well as for the whole fleet, and turns the counts into the header texts. Each pair of counts
 * comes from a list of slots and a second list that keeps only the assets, read side by side.
 */
import { createSelector } from 'reselect';
import { keepEqual } from '@/core/keepEqual';
import { createListFilter, type Slots } from '@/core/listFilter';
import { getCounter } from '@/core/lists';
import type { State } from '@/core/types';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import type { EnrichedObject } from '../model/enrichedObject';
import { isAsset } from '../model/objectClasses';
import { selectObjectsDataValues } from './enrichedObjects';
import { selectObjectsModuleFoundObjects } from './filteredObjects';

/**
 * One constant object, because the selector compares its inputs by reference. A new object per
 * call would force the filter to run each time.
 */
const IS_ASSET = { test: isAsset };

/**
 * Relies on both lists having an object at the same place. An empty slot counts as neither class:
 * a vehicle, a gap and an asset give one vehicle and one asset.
 */
function countByClass(objects: Slots<EnrichedObject>, assets: Slots<EnrichedObject>) {
  const counts = { assets: 0, vehicles: 0 };
  for (let place = 0; place < objects.length; place += 1) {
    if (assets[place]) counts.assets += 1;
    else if (objects[place]) counts.vehicles += 1;
  }
  return counts;
}

/** Incremental, because the header stays on screen while the whole fleet sends updates. */
export const createSelectClassCounts = (selectObjects: (state: State) => Slots<EnrichedObject>) =>
  createSelector(
    [
      selectObjects,
      createSelector([selectObjects, () => IS_ASSET], createListFilter<EnrichedObject>()),
    ],
    countByClass,
    keepEqual,
  );
export const selectAllClassCounts = createSelectClassCounts(selectObjectsDataValues);

export interface ObjectsModuleHeader {
  readonly counter: string;
  readonly title: string;
  /** Set only if the fleet has assets. */
  readonly additionalCounter?: string;
  readonly additionalTitle?: string;
}

/**
 * The result function ignores the revision, which is only there to trigger it. `translate` gets no
 * language as an argument, so without this input the cached titles would outlive a change of
 * language.
 */
export const selectObjectsModuleHeader = createSelector(
  [
    createSelectClassCounts(selectObjectsModuleFoundObjects),
    selectAllClassCounts,
    selectIntlRevision,
  ],
  (shown, all): ObjectsModuleHeader => ({
    counter: getCounter(shown.vehicles, all.vehicles),
    title: translate('cvl_vehicles'),
    ...(all.assets > 0 && {
      additionalCounter: getCounter(shown.assets, all.assets),
      additionalTitle: translate('cvl_assets'),
    }),
  }),
);
