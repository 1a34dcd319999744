import { createSelector, createStructuredSelector, lruMemoize } from 'reselect';
import { selectHasAssetsControlFlag } from '@/account/state/permissions';
import { selectSettingsData } from '@/account/state/settings';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import type { Records } from '@/core/resource/resourceState';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectDriversByObjectIds } from '@/drivers/state/objectDrivers';
import { selectCurrentMinute } from '@/intl/state/clock';
import type { EnrichedObject } from '../model/enrichedObject';
import { createEnrichObjects } from '../model/enrichObjects';
import { getInactivityLimit, getObjectGreyDays } from '../model/inactivity';
import { isAsset } from '../model/objectClasses';
import { getObjectByObjectId, getObjectIds } from '../model/objectGetters';
import { selectActiveCouplingsByObjectId } from './activeCouplings';
import { selectObjectAvailabilitiesData } from './objectAvailabilities';
import { _selectObjectsData } from './objects';
import { selectObjectTireIssuesData } from './objectTireIssues';

const selectGreyDays = createSelector([selectSettingsData], (settings) =>
  getObjectGreyDays(settings),
);

const selectInactivityLimit = createSelector(
  [selectCurrentMinute, selectGreyDays],
  getInactivityLimit,
);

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

const selectFleet = createSelector([selectEnrichmentInputs], createEnrichObjects(), {
  // The usual memory holds on to former fleets for a while, and they are large.
  argsMemoize: lruMemoize,
  memoize: lruMemoize,
});

/** All objects that the user may see, by their ids; a record changes only when what it shows does. */
export const selectObjectsData = (state: State): Records<EnrichedObject> => selectFleet(state).byId;

export const selectObjectsDataValues = (state: State): readonly EnrichedObject[] =>
  selectFleet(state).list;

export const createSelectObjectByObjectId =
  (objectId: string | null | undefined) =>
  (state: State): EnrichedObject | undefined =>
    getObjectByObjectId(selectObjectsData(state), objectId);

/** The same list until an object comes or goes. */
export const selectObjectsObjectIds = createSelector(
  [selectObjectsDataValues],
  getObjectIds,
  keepSameList,
);

export const selectObjectsDataByAssetClass = createSelector([selectObjectsDataValues], (objects) =>
  objects.filter(isAsset),
);
/** Vehicles and whatever else is no asset. */
export const selectObjectsDataByVehicleClass = createSelector(
  [selectObjectsDataValues],
  (objects) => objects.filter((object) => !isAsset(object)),
);
