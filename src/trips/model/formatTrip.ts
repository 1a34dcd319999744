import { formatByAddressId } from '@/addresses/model/formatAddress';
import { formatLocationOrFallbackToShortPosition } from '@/addresses/model/formatPlace';
import type { Records } from '@/core/resource/resourceState';
import { createTextTest } from '@/core/search';
import { getDayMonthYear, getTimeInS } from '@/intl/model/dates';
import { formatDateTime, formatTime } from '@/intl/model/formatDates';
import { formatDuration } from '@/intl/model/formatDurations';
import { formatDistance } from '@/intl/model/formatQuantities';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import type { Address } from '@/vocabulary/addresses';
import type { TripRecord } from '@/vocabulary/trips';
import { isCurrentTraceDrivingTrip, isValidTripMode } from './trips';

const { MDASH } = HTML_ENTITIES;

/** With the date if the trip ends on another day. */
export const formatTripStartTime = (
  { endTime, startTime }: TripRecord,
  fallback: string = MDASH,
): string =>
  !endTime || getDayMonthYear(startTime) === getDayMonthYear(endTime)
    ? formatTime(startTime, undefined, fallback)
    : formatDateTime(startTime, false, fallback);

export const formatTripEndTime = ({ endTime }: TripRecord, fallback: string = MDASH): string =>
  formatTime(endTime, undefined, fallback);

export function formatTripDuration({ duration, endTime, startTime }: TripRecord): string {
  const seconds = duration || getTimeInS(endTime) - getTimeInS(startTime);
  return seconds ? formatDuration(seconds, seconds > 60 ? ['d', 'h', 'm'] : undefined) : MDASH;
}

export const formatTripDistance = ({ distance }: TripRecord): string =>
  distance ? formatDistance(distance) : MDASH;

export const formatTripStartLocation = (trip: TripRecord, addresses: Records<Address>): string =>
  formatByAddressId(addresses, trip.startAddressId) ||
  formatLocationOrFallbackToShortPosition(
    trip.startLocationDescription,
    trip.startPositionDescription,
  );

export const formatTripEndLocation = (trip: TripRecord, addresses: Records<Address>): string =>
  formatByAddressId(addresses, trip.endAddressId) ||
  formatLocationOrFallbackToShortPosition(trip.endLocationDescription, trip.endPositionDescription);

export const translateTripMode = (tripMode: unknown, fallback: string = MDASH): string =>
  isValidTripMode(tripMode) ? translate(`cvl_trip_mode_${tripMode.toLowerCase()}`) : fallback;

/** What a list row shows, and therefore what the search matches. */
export function getTripTexts(trip: TripRecord, addresses: Records<Address>) {
  const hasEnded = !isCurrentTraceDrivingTrip(trip);
  return {
    distance: formatTripDistance(trip),
    duration: formatTripDuration(trip),
    endLocation: hasEnded ? formatTripEndLocation(trip, addresses) : '',
    endTime: hasEnded ? formatTripEndTime(trip) : '',
    startLocation: formatTripStartLocation(trip, addresses),
    startTime: formatTripStartTime(trip),
  };
}

export function searchTrips(
  trips: readonly TripRecord[],
  searchTerm: string,
  addresses: Records<Address>,
): readonly TripRecord[] {
  if (!searchTerm) return trips;
  const matches = createTextTest(searchTerm);
  return trips.filter((trip) => matches(Object.values(getTripTexts(trip, addresses)).join(' ')));
}
