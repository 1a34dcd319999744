import { createSelector } from 'reselect';
import { selectTrackingDataHidden } from '@/account/state/settings';
import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import type { State } from '@/core/types';
import { selectDriversByObjectIds } from '@/drivers/state/objectDrivers';
import { getTimeInMs } from '@/intl/model/dates';
import { getObjectLogbookMode } from '@/objects/model/objectGetters';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import type { TripRecord } from '@/vocabulary/trips';
import {
  type CurrentTrace,
  mapCurrentTraceToTrip,
  withoutFinishedTrips,
} from '../model/currentTrace';
import { getLine } from '../model/tracks';
import { tripsResource } from './trips';

/** Pass `lastTrip` if it is known, which saves a request. */
export const requestCurrentTrace = defineAction(
  'currentTrace/FETCH_REQUEST',
  (objectId: string, lastTrip?: TripRecord) => ({ lastTrip, objectId }),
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

/** With the `startTime` of a drive that has ended since, this selects the trip that it became. */
export const createSelectCurrentTraceAsTrip = (
  objectId: string,
  startTime?: TripRecord['startTime'],
) =>
  createSelector(
    [
      (state: State) => selectCurrentTrace(state, objectId),
      (state: State) => getObjectLogbookMode(selectObjectsData(state)[objectId]),
      (state: State) => selectDriversByObjectIds(state)[objectId]?.driverId,
    ],
    (trace, logbookMode, driverId) =>
      getTimeInMs(trace?.lastTrip?.endTime) > getTimeInMs(startTime)
        ? trace?.lastTrip
        : trace && mapCurrentTraceToTrip(trace, logbookMode, driverId),
  );
