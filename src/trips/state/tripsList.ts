import { createSelector } from 'reselect';
import { selectAddressesData } from '@/addresses/state/addresses';
import type { State } from '@/core/types';
import { sortByLatestEnd } from '@/intl/model/timeSpans';
import { selectIntlRevision } from '@/intl/state/intl';
import type { TripRecord } from '@/vocabulary/trips';
import { searchTrips } from '../model/formatTrip';
import { CURRENT_TRACE_RESOURCE_ID, includesPresent } from '../model/trips';
import { getTripsRequest, hasTripMode } from '../model/tripsRequest';
import { createSelectCurrentTraceAsTrip } from './currentTrace';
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

/** The trips that pass the filter and the search, latest first, with the drive in progress. */
export function createSelectTripsList(objectId: string) {
  const selectResult = createSelector(
    [createSelectTripsRequest(objectId)],
    tripsResource.createSelectResult,
  );
  const selectFiltered = createSelector(
    [
      (state: State) => selectResult(state)(state),
      createSelectCurrentTraceAsTrip(objectId),
      selectTripSmartFilterSelectedInterval,
      selectTripSmartFilterTripModes,
    ],
    ({ data, status }, drive, interval, tripModes) => {
      const trips = sortByLatestEnd(Object.values(data));
      if (drive && status === 'loaded' && includesPresent(interval)) trips.unshift(drive);
      return trips.filter((trip) => hasTripMode(trip, tripModes));
    },
  );
  return createSelector(
    [selectFiltered, selectTripSmartFilterSearchTerm, selectAddressesData, selectIntlRevision],
    (trips, searchTerm, addresses) => searchTrips(trips, searchTerm, addresses),
  );
}

export const createSelectTrip = (
  objectId: string,
  tripId: string,
): ((state: State) => TripRecord | undefined) =>
  tripId === CURRENT_TRACE_RESOURCE_ID
    ? createSelectCurrentTraceAsTrip(objectId)
    : (state) => tripsResource.selectData(state)[tripId];
