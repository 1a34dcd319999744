import type { Criterion } from '@/core/listFilter';
import { createTextTest, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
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
  const getText = (object: EnrichedObject): string => {
    const { destination, driverName, label, licensePlate, locationDescription, place } = object;
    const texts = [label, licensePlate, driverName];
    if (hasCurrentPosition) {
      texts.push(place, locationDescription?.address);
      if (destination && !shouldHideObjectDestination(object)) texts.push(destination);
    }
    return texts.join(' ');
  };
  const wordsByCriterion = new WeakMap<SearchCriterion, readonly string[]>();

  return (searchTerm) => {
    const words = searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);
    if (words.length === 0) return undefined;
    const isFound = createTextTest(searchTerm);
    if (hasCurrentPosition && words.some((word) => TIME.test(word))) {
      return { test: (object) => isFound(`${getText(object)} ${getTimes(object, options)}`) };
    }
    const criterion: SearchCriterion = {
      test: (object) => isFound(getText(object)),
      // Usually true while the user keeps typing.
      isNarrower: (previous) =>
        wordsByCriterion
          .get(previous)
          ?.every((part) => words.some((word) => word.includes(part))) ?? false,
    };
    wordsByCriterion.set(criterion, words);
    return criterion;
  };
}
