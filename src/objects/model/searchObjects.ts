import { type Criterion, createSearchCriteria } from '@/core/listFilter';
import { createRegExp, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import type { EnrichedObject } from './enrichedObject';
import {
  formatObjectPositionStatus,
  formatShownDestination,
  type PositionStatusOptions,
} from './formatObject';
import { shouldHideObjectDestination } from './stealth';

// Matches "14:30" or "24/12", but not the licence plate "12-AB-34". Times are searched only for
// such words, because formatting them for a whole fleet is slow. A bare number is taken as a
// vehicle or house number, since it would match the times of half the fleet.
const TIME = /^\d+[.:/-][\d.,:/-]*$/;

const getTimes = (object: EnrichedObject, options: PositionStatusOptions): string =>
  `${formatShownDestination(object, options)} ${formatObjectPositionStatus(object, options)}`;

type SearchCriterion = Criterion<EnrichedObject>;

/** Returns `undefined` for a blank search term. */
export type ObjectSearch = (searchTerm: string) => SearchCriterion | undefined;

/**
 * Creates the object search. Every word must match, in any order and case. It must not match what a
 * row withholds for privacy, or the results would reveal it.
 */
export function createObjectSearch(options: PositionStatusOptions): ObjectSearch {
  const { hasCurrentPosition } = options;
  // Tests field by field: joining the fields of a whole fleet costs more than matching them.
  function hasWord(object: EnrichedObject, word: RegExp): boolean {
    if (word.test(object.label) || word.test(object.licensePlate ?? '')) return true;
    const { destination, driverName, locationDescription, place } = object;
    if (driverName && word.test(driverName)) return true;
    if (!hasCurrentPosition) return false;
    const address = locationDescription?.address ?? '';
    if (word.test(place) || (address !== place && word.test(address))) return true;
    return !!destination && word.test(destination) && !shouldHideObjectDestination(object);
  }
  const createCriterion = createSearchCriteria<EnrichedObject>();

  return (searchTerm) => {
    const words = searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);
    if (words.length === 0) return undefined;
    const patterns = words.map((word) => createRegExp(word));
    if (hasCurrentPosition && words.some((word) => TIME.test(word))) {
      return {
        test(object) {
          const missing = patterns.filter((word) => !hasWord(object, word));
          const times = missing.length > 0 ? getTimes(object, options) : '';
          return missing.every((word) => word.test(times));
        },
      };
    }
    return createCriterion(words, (object) => {
      for (let index = 0; index < patterns.length; index += 1) {
        if (!hasWord(object, patterns[index] as RegExp)) return false;
      }
      return true;
    });
  };
}
