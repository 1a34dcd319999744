import { getTimeInMs, isValidDate } from '@/intl/model/dates';
import { getToday, type Interval } from '@/intl/model/intervals';
import { sortByLatestEnd } from '@/intl/model/timeSpans';
import { TripModes, type TripRecord } from '@/vocabulary/trips';

/** The id of the trip that the app makes up for the drive in progress. */
export const CURRENT_TRACE_RESOURCE_ID = 'CURRENT_TRACE';

export const isCurrentTraceDrivingTrip = ({ tripId }: TripRecord): boolean =>
  tripId === CURRENT_TRACE_RESOURCE_ID;

export const isBusinessTrip = ({ tripMode }: TripRecord): boolean =>
  tripMode === TripModes.BUSINESS;

export const isValidTripMode = (value: unknown): value is TripModes =>
  Object.values<unknown>(TripModes).includes(value);

export const getLastTrip = (trips: readonly TripRecord[]): TripRecord | undefined =>
  sortByLatestEnd(trips).find(({ endTime }) => isValidDate(endTime));

/** In metres. */
export const getBusinessMileage = (trips: readonly TripRecord[]): number =>
  trips.filter(isBusinessTrip).reduce((sum, { distance }) => sum + (distance ?? 0), 0);

/** An interval without an end runs to the end of its first day. */
export function includesPresent({ end, start }: Interval): boolean {
  const now = Date.now();
  return getTimeInMs(start) < now && now < getTimeInMs(end ?? getToday(start).end);
}
