import type { RequestOptions } from '@/core/resource/actions';
import { type DateValue, getTimeInMs } from '@/intl/model/dates';
import { type Interval, intervalToString } from '@/intl/model/intervals';
import type { TripModes, TripRecord } from '@/vocabulary/trips';

/** The trips that end within a period. No modes means all of them. */
export const getTripsRequest = (
  objectId: string,
  interval: Interval,
  tripModes: readonly TripModes[] = [],
): RequestOptions => ({
  query: { objectId, 'endTime-interval': intervalToString(interval), tripMode: tripModes },
});

/** The inverse of `getTripsRequest`. */
export function parseTripsRequest({ query = {} }: RequestOptions = {}) {
  const [start, end] = String(query['endTime-interval']).split('/');
  return {
    interval: { start, end },
    objectId: String(query.objectId ?? ''),
    tripModes: [query.tripMode ?? []].flat(),
  };
}

/** Whether a request returns every trip that has ended since `time`. */
export function includesAllSince(request: RequestOptions | undefined, time: DateValue): boolean {
  const { interval, tripModes } = parseTripsRequest(request);
  return tripModes.length === 0 && getTimeInMs(interval.start) <= getTimeInMs(time);
}

export const hasTripMode = ({ tripMode }: TripRecord, tripModes: readonly unknown[]): boolean =>
  tripModes.length === 0 || tripModes.includes(tripMode);

export function isRequestedTrip(trip: TripRecord, request: RequestOptions): boolean {
  const { interval, objectId, tripModes } = parseTripsRequest(request);
  const endTime = getTimeInMs(trip.endTime);
  return (
    trip.objectId === objectId &&
    endTime >= getTimeInMs(interval.start) &&
    endTime <= getTimeInMs(interval.end) &&
    hasTripMode(trip, tripModes)
  );
}
