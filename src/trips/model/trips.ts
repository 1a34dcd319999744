import { compareNumbers } from '@/core/comparators';
import { getTimeInMs, isValidDate } from '@/intl/model/dates';
import { getToday, type Interval } from '@/intl/model/intervals';
import { TripModes, type TripRecord } from '@/vocabulary/trips';

/** The id of the trip that the app makes up for the drive in progress. */
export const CURRENT_TRACE_RESOURCE_ID = 'CURRENT_TRACE';

export const isCurrentTraceDrivingTrip = ({ tripId }: TripRecord): boolean =>
  tripId === CURRENT_TRACE_RESOURCE_ID;

export const isBusinessTrip = ({ tripMode }: TripRecord): boolean =>
  tripMode === TripModes.BUSINESS;

export const isValidTripMode = (value: unknown): value is TripModes =>
  Object.values<unknown>(TripModes).includes(value);

/** The latest end first. A trip without an end time precedes them all. */
export const sortTrips = (trips: readonly TripRecord[]): TripRecord[] =>
  [...trips]
    .sort((a, b) => compareNumbers(getTimeInMs(a.endTime), getTimeInMs(b.endTime)))
    .reverse();

export const getLastTrip = (trips: readonly TripRecord[]): TripRecord | undefined =>
  sortTrips(trips).find(({ endTime }) => isValidDate(endTime));

/** In metres. */
export const getBusinessMileage = (trips: readonly TripRecord[]): number =>
  trips.filter(isBusinessTrip).reduce((sum, { distance }) => sum + (distance ?? 0), 0);

/** An interval without an end runs to the end of its first day. */
export function includesPresent({ end, start }: Interval): boolean {
  const now = Date.now();
  return getTimeInMs(start) < now && now < getTimeInMs(end ?? getToday(start).end);
}
