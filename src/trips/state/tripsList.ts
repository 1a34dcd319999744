import { createSelector } from 'reselect';
import { selectAddressesData } from '@/addresses/state/addresses';
import { createListSearch } from '@/core/listSearch';
import { getRequestKey } from '@/core/resource/actions';
import type { LoadStatus } from '@/core/resource/loadStatus';
import { keepLast } from '@/core/sameList';
import type { State } from '@/core/types';
import { sortByLatestEnd } from '@/intl/model/timeSpans';
import { selectCurrentMinute } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import type { TripRecord } from '@/vocabulary/trips';
import { createGetTripSearchText } from '../model/formatTrip';
import { CURRENT_TRACE_RESOURCE_ID, includesPresent } from '../model/trips';
import { getTripsRequest, hasTripMode } from '../model/tripsRequest';
import { createSelectCurrentTraceAsTrip, selectCurrentTraceStatus } from './currentTrace';
import {
  selectTripSmartFilterSearchTerm,
  selectTripSmartFilterSelectedInterval,
  selectTripSmartFilterTripModes,
} from './tripSmartFilter';
import { tripsResource } from './trips';

/** The request for a vehicle's trips under the open module's filter. */
export const createSelectTripsRequest = (objectId: string) =>
  createSelector(
    [selectTripSmartFilterSelectedInterval, selectTripSmartFilterTripModes],
    (interval, tripModes) => getTripsRequest(objectId, interval, tripModes),
  );

const selectGetText = createSelector(
  [selectAddressesData, selectCurrentMinute, selectIntlRevision],
  createGetTripSearchText,
  keepLast,
);

export function createTripsSearch(objectId: string) {
  const selectRequest = createSelectTripsRequest(objectId);
  const selectResult = createSelector([selectRequest], tripsResource.createSelectResult);
  // Stays true while an empty list is reloaded, although its status is then "loading".
  const selectIsStored = (state: State) => {
    const { dataRequest = {} } = tripsResource.select(state);
    return getRequestKey(dataRequest) === getRequestKey(selectRequest(state));
  };
  const selectFiltered = createSelector(
    [
      (state: State) => selectResult(state)(state),
      selectIsStored,
      createSelectCurrentTraceAsTrip(objectId),
      selectTripSmartFilterSelectedInterval,
      selectTripSmartFilterTripModes,
    ],
    ({ data, status }, isStored, drive, interval, tripModes) => {
      const trips = sortByLatestEnd(Object.values(data));
      if (drive && isStored && status !== 'failed' && includesPresent(interval)) {
        trips.unshift(drive);
      }
      return trips.filter((trip) => hasTripMode(trip, tripModes));
    },
  );
  return createListSearch(selectFiltered, selectGetText);
}

/** The trips that pass the filter and the search, latest first, with the drive in progress. */
export const createSelectTripsList = (objectId: string) =>
  createTripsSearch(objectId).createSelectMatches(selectTripSmartFilterSearchTerm);

/** Whether the drive in progress can still join the list, which must not count as empty then. */
export function createSelectDriveStatus(objectId: string) {
  const selectDrive = createSelectCurrentTraceAsTrip(objectId);
  return (state: State): LoadStatus =>
    selectDrive(state) || !includesPresent(selectTripSmartFilterSelectedInterval(state))
      ? 'loaded'
      : selectCurrentTraceStatus(state, objectId);
}

export const createSelectTrip = (
  objectId: string,
  tripId: string,
  startTime?: TripRecord['startTime'],
): ((state: State) => TripRecord | undefined) =>
  tripId === CURRENT_TRACE_RESOURCE_ID
    ? createSelectCurrentTraceAsTrip(objectId, startTime)
    : (state) => tripsResource.selectData(state)[tripId];
