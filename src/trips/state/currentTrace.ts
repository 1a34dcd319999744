import { createSelector } from 'reselect';
import { hasObjectViewTrackControlFlag } from '@/account/model/recordPermissions';
import { selectTrackingDataHidden } from '@/account/state/settings';
import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import type { LoadStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import { selectDriversByObjectIds } from '@/drivers/state/objectDrivers';
import { getTimeInMs } from '@/intl/model/dates';
import { sortByLatestEnd } from '@/intl/model/timeSpans';
import { getObjectLogbookMode } from '@/objects/model/objectGetters';
import { isObjectPositionStatusMoving } from '@/objects/model/positionStatus';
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

export const errorCurrentTrace = defineAction('currentTrace/FETCH_ERROR');

interface CurrentTraceState {
  /** The object whose trace was requested last. */
  readonly objectId?: string;
  /** Stays "loaded" while the same object's trace is fetched again. */
  readonly status: LoadStatus;
  readonly trace?: CurrentTrace;
}

export const currentTraceSlice = defineSlice<CurrentTraceState>({
  name: 'currentTrace',
  initialState: { status: 'loading' },
  handlers: (on) => [
    on(requestCurrentTrace, (slice, { objectId }) =>
      // Otherwise each poll would turn "no trips" into a spinner.
      slice.objectId === objectId && slice.status === 'loaded'
        ? slice
        : { ...slice, objectId, status: 'loading' },
    ),
    on(receiveCurrentTrace, (slice, { trace }) => ({ ...slice, status: 'loaded', trace })),
    on(errorCurrentTrace, (slice) => ({ ...slice, status: 'failed' })),
  ],
});

const selectUnfinishedTrace = createSelector(
  [currentTraceSlice.select, tripsResource.selectData],
  ({ trace }, trips) => trace && withoutFinishedTrips(trace, Object.values(trips)),
);

function selectCurrentTrace(state: State, objectId: string): CurrentTrace | undefined {
  const trace = selectUnfinishedTrace(state);
  return trace?.objectId === objectId && !selectTrackingDataHidden(state) ? trace : undefined;
}

/** Only a moving object is worth waiting for. A request for another object ends the wait. */
export function selectCurrentTraceStatus(state: State, objectId: string): LoadStatus {
  const object = selectObjectsData(state)[objectId];
  const isExpected =
    isObjectPositionStatusMoving(object) &&
    hasObjectViewTrackControlFlag(object) &&
    !selectTrackingDataHidden(state);
  if (!isExpected) return 'loaded';
  const { objectId: requestedId, status } = currentTraceSlice.select(state);
  return requestedId === objectId ? status : 'failed';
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
