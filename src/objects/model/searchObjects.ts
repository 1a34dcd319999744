import type { GetText } from '@/core/listSearch';
import { SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import type { EnrichedObject } from './enrichedObject';
import {
  formatObjectPlace,
  formatObjectPositionStatus,
  formatShownDestination,
  type PositionStatusOptions,
} from './formatObject';
import { shouldHideObjectDestination } from './stealth';

// Matches "14:30" or "24/12", but not the licence plate "12-AB-34". Times are searched only for
// such words, because formatting them for a whole fleet is slow. A bare number is taken as a
// vehicle or house number, since it would match the times of half the fleet.
const TIME = /^\d+[.:/-][\d.,:/-]*$/;

const hasTime = (searchTerm: string): boolean =>
  searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).some((word) => TIME.test(word));

/**
 * Returns a function that picks the objects' searched text for a term. The text must not include
 * what a row withholds for privacy, or the results would reveal it.
 */
export function createObjectSearchTexts(
  options: PositionStatusOptions,
): (searchTerm: string) => GetText<EnrichedObject> {
  const getNames = ({ driverName, label, licensePlate }: EnrichedObject) =>
    `${label} ${licensePlate ?? ''} ${driverName ?? ''}`;
  if (!options.hasCurrentPosition) return () => getNames;

  function getText(object: EnrichedObject): string {
    const { destination, locationDescription } = object;
    const place = formatObjectPlace(object);
    const address = locationDescription?.address ?? '';
    const target = destination && !shouldHideObjectDestination(object) ? destination : '';
    return `${getNames(object)} ${place} ${address === place ? '' : address} ${target}`;
  }
  const getTextWithTimes = (object: EnrichedObject) =>
    [
      getText(object),
      formatShownDestination(object, options),
      formatObjectPositionStatus(object, options),
    ].join(' ');

  return (searchTerm) => (hasTime(searchTerm) ? getTextWithTimes : getText);
}
