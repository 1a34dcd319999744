import { createSelector } from 'reselect';
import { selectTrackingDataHidden } from '@/account/state/settings';
import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import type { State } from '@/core/types';
import { selectDriversByObjectIds } from '@/drivers/state/objectDrivers';
import { getTimeInMs } from '@/intl/model/dates';
import { sortByLatestEnd } from '@/intl/model/timeSpans';
import { getObjectLogbookMode } from '@/objects/model/objectGetters';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import type { TripRecord } from '@/vocabulary/trips';
import {
  type CurrentTrace,
  mapCurrentTraceToTrip,
  withoutFinishedTrips,
} from '../model/currentTrace';
import { getLine } from '../model/tracks';
import { includesAllSince } from '../model/tripsRequest';
import { tripsResource } from './trips';

/** Pass all `trips` of the last seven days if they are known, which saves a request. */
export const requestCurrentTrace = defineAction(
  'currentTrace/FETCH_REQUEST',
  (objectId: string, trips?: readonly TripRecord[]) => ({ objectId, trips }),
);
export const receiveCurrentTrace = defineAction(
  'currentTrace/FETCH_RECEIVE',
  (trace: CurrentTrace) => ({ trace }),
);

export const currentTraceSlice = defineSlice<{ readonly trace?: CurrentTrace }>({
  name: 'currentTrace',
  initialState: {},
  handlers: (on) => [on(receiveCurrentTrace, (_, { trace }) => ({ trace }))],
});

const selectUnfinishedTrace = createSelector(
  [currentTraceSlice.select, tripsResource.selectData],
  ({ trace }, trips) => trace && withoutFinishedTrips(trace, Object.values(trips)),
);

function selectCurrentTrace(state: State, objectId: string): CurrentTrace | undefined {
  const trace = selectUnfinishedTrace(state);
  return trace?.objectId === objectId && !selectTrackingDataHidden(state) ? trace : undefined;
}

export const createSelectCurrentTracePositions = (objectId: string) =>
  createSelector([(state: State) => selectCurrentTrace(state, objectId)?.points], (points) =>
    getLine(points ?? []),
  );

/** The object's first trip that ended after `time`, once that is certain. */
const createSelectFirstTripSince = (objectId: string, time: TripRecord['startTime']) =>
  createSelector(
    [
      (state: State) => currentTraceSlice.select(state).trace?.trips,
      (state: State) => tripsResource.select(state).dataRequest,
      tripsResource.selectData,
    ],
    (trips = [], dataRequest, data) => {
      const isComplete = includesAllSince(dataRequest, time);
      // Whatever a filtered list lacks, the trip that was under way then is the first.
      const listed = Object.values(data).filter(
        ({ startTime }) => isComplete || getTimeInMs(startTime) <= getTimeInMs(time),
      );
      return sortByLatestEnd([...trips, ...listed]).findLast(
        (trip) => trip.objectId === objectId && getTimeInMs(trip.endTime) > getTimeInMs(time),
      );
    },
  );

/**
 * With the `startTime` of a drive that has ended since, this selects the trip that it became, or
 * `undefined` until that is known.
 */
export const createSelectCurrentTraceAsTrip = (
  objectId: string,
  startTime?: TripRecord['startTime'],
) =>
  createSelector(
    [
      (state: State) => selectCurrentTrace(state, objectId),
      createSelectFirstTripSince(objectId, startTime),
      (state: State) => getObjectLogbookMode(selectObjectsData(state)[objectId]),
      (state: State) => selectDriversByObjectIds(state)[objectId]?.driverId,
    ],
    (trace, finishedTrip, logbookMode, driverId) =>
      getTimeInMs(trace?.lastTrip?.endTime) > getTimeInMs(startTime)
        ? finishedTrip
        : trace && mapCurrentTraceToTrip(trace, logbookMode, driverId),
  );
