/*
 * Joins the raw object records with their availabilities, couplings, drivers, tire issues, address
 * formatting, assets flag and inactivity limit into one fleet, held both as a lookup by id and as
 * a list. A single memoized selector does the join and the exported selectors read its result, so
 * lookups, id lists and the split by class agree for a given state. The current minute feeds the
 * inactivity limit, so passing time can change the fleet without any new record.
 */
import { createSelector, createStructuredSelector, lruMemoize } from 'reselect';
import { selectHasAssetsControlFlag } from '@/account/state/permissions';
import { selectSettingsData } from '@/account/state/settings';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import { findRecord, type Records } from '@/core/records';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectDriversByObjectIds } from '@/drivers/state/objectDrivers';
import { selectCurrentMinute } from '@/intl/state/clock';
import type { EnrichedObject } from '../model/enrichedObject';
import { createEnrichObjects } from '../model/enrichObjects';
import { getInactivityLimit, getObjectGreyDays } from '../model/inactivity';
import { isAsset } from '../model/objectClasses';
import { getObjectIds } from '../model/objectGetters';
import { selectActiveCouplingsByObjectId } from './activeCouplings';
import { selectObjectAvailabilitiesData } from './objectAvailabilities';
import { _selectObjectsData } from './objects';
import { selectObjectTireIssuesData } from './objectTireIssues';

/**
 * A step of its own, so that a settings change that leaves this result identical does not reach
 * the limit below.
 */
const selectGreyDays = createSelector([selectSettingsData], getObjectGreyDays);

const selectInactivityLimit = createSelector(
  [selectCurrentMinute, selectGreyDays],
  getInactivityLimit,
);

/**
 * Bundles the inputs into one object that is rebuilt only when one of them changes, which leaves
 * the join a single argument to compare.
 */
const selectEnrichmentInputs = createStructuredSelector({
  availabilities: selectObjectAvailabilitiesData,
  couplings: selectActiveCouplingsByObjectId,
  drivers: selectDriversByObjectIds,
  formatKnownAddress: selectFormatKnownAddress,
  hasAssets: selectHasAssetsControlFlag,
  inactivityLimit: selectInactivityLimit,
  objects: _selectObjectsData,
  tireIssues: selectObjectTireIssuesData,
});

/**
 * With its default size of one, `lruMemoize` holds just the latest fleet, so going back to an
 * earlier state runs the join again.
 */
const selectFleet = createSelector([selectEnrichmentInputs], createEnrichObjects(), {
  // The default weak-map cache would retain previous fleets, which are large.
  argsMemoize: lruMemoize,
  memoize: lruMemoize,
});

/** The objects that the user may see, by id. A record keeps its identity until its data changes. */
export const selectObjectsData = (state: State): Records<EnrichedObject> => selectFleet(state).byId;

export const selectObjectsDataValues = (state: State): readonly EnrichedObject[] =>
  selectFleet(state).list;

/**
 * Needs no cache of its own, because it only looks up a record in the fleet that is already
 * memoized.
 */
export const createSelectObjectByObjectId =
  (objectId: string | null | undefined) =>
  (state: State): EnrichedObject | undefined =>
    findRecord(selectObjectsData(state), objectId);

/** Keeps its identity until an object is added or removed. */
export const selectObjectsObjectIds = createSelector(
  [selectObjectsDataValues],
  getObjectIds,
  keepSameList,
);

/**
 * Runs again on each change of the list and then returns a new array, even if the same objects
 * pass. A reader that needs a stable list has to compare contents, as `keepSameList` does for the
 * ids.
 */
export const selectObjectsDataByAssetClass = createSelector([selectObjectsDataValues], (objects) =>
  objects.filter(isAsset),
);
/** Includes every object that is not an asset. */
export const selectObjectsDataByVehicleClass = createSelector(
  [selectObjectsDataValues],
  (objects) => objects.filter((object) => !isAsset(object)),
);
