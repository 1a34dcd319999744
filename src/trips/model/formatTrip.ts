/*
 * Turns a trip into the texts of its list row. getTripTexts collects them and
 * createGetTripSearchText joins them, so the search follows any change to the row.
 */
import { formatByAddressId } from '@/addresses/model/formatAddress';
import { formatLocationOrFallbackToShortPosition } from '@/addresses/model/formatPlace';
import type { GetText } from '@/core/listSearch';
import type { Records } from '@/core/records';
import { formatDistance } from '@/intl/model/formatQuantities';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { formatSpanDuration, formatSpanEnd, formatSpanStart } from '@/intl/model/timeSpans';
import { translate } from '@/intl/model/translate';
import type { Address } from '@/vocabulary/addresses';
import type { TripRecord } from '@/vocabulary/trips';
import { isCurrentTraceDrivingTrip, isValidTripMode } from './trips';

const { MDASH } = HTML_ENTITIES;

/**
 * A distance of 0 shows a dash, just like a missing one.
 */
const formatTripDistance = ({ distance }: TripRecord): string =>
  distance ? formatDistance(distance) : MDASH;

/**
 * A saved address takes precedence. The || also moves on when its text is empty, not only when it
 * is missing.
 */
export const formatTripStartLocation = (trip: TripRecord, addresses: Records<Address>): string =>
  formatByAddressId(addresses, trip.startAddressId) ||
  formatLocationOrFallbackToShortPosition(
    trip.startLocationDescription,
    trip.startPositionDescription,
  );

export const formatTripEndLocation = (trip: TripRecord, addresses: Records<Address>): string =>
  formatByAddressId(addresses, trip.endAddressId) ||
  formatLocationOrFallbackToShortPosition(trip.endLocationDescription, trip.endPositionDescription);

/**
 * The mode is checked before it becomes part of a key, so unknown values get the fallback:
 * "BUSINESS" looks up "cvl_trip_mode_business".
 */
export const translateTripMode = (tripMode: unknown, fallback: string = MDASH): string =>
  isValidTripMode(tripMode) ? translate(`cvl_trip_mode_${tripMode.toLowerCase()}`) : fallback;

/** What a list row shows, and therefore what the search matches. */
export function getTripTexts(trip: TripRecord, addresses: Records<Address>) {
  // The drive in progress does carry an endTime, but that is when its track was received, not an
  // end to show.
  const hasEnded = !isCurrentTraceDrivingTrip(trip);
  return {
    distance: formatTripDistance(trip),
    duration: formatSpanDuration(trip),
    endLocation: hasEnded ? formatTripEndLocation(trip, addresses) : '',
    endTime: hasEnded ? formatSpanEnd(trip) : '',
    startLocation: formatTripStartLocation(trip, addresses),
    startTime: formatSpanStart(trip),
  };
}

/**
 * Takes the addresses first, so that one function serves a whole list. The space keeps
 * neighbouring texts from merging into one word.
 */
export const createGetTripSearchText =
  (addresses: Records<Address>): GetText<TripRecord> =>
  (trip) =>
    Object.values(getTripTexts(trip, addresses)).join(' ');
