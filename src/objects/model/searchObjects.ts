import type { Criterion } from '@/core/listFilter';
import { createTextTest, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import type { EnrichedObject } from './enrichedObject';
import { formatObjectDestination, formatObjectPositionStatus } from './formatObject';

// "14:30" or "24/12", but not the licence plate "12-AB-34": writing the times of a whole fleet takes
// long. A mere number is meant as that of a vehicle or a house: half the fleet has it among its times.
const TIME = /^\d+[.:/-][\d.,:/-]*$/;

const getTimes = (object: EnrichedObject): string =>
  `${formatObjectDestination(object, true, '')} ${formatObjectPositionStatus(object)}`;

type SearchCriterion = Criterion<EnrichedObject>;

/** Nothing is sought where there is no word. */
export type ObjectSearch = (searchTerm: string) => SearchCriterion | undefined;

/**
 * Makes the search through objects: what can be read in a row can be found. All words have to occur,
 * in any order and case. Who may not see where objects are cannot find them by their places.
 */
export function createObjectSearch(hasCurrentPosition: boolean): ObjectSearch {
  const getText = (object: EnrichedObject): string => {
    const { destination, driverName, label, licensePlate, locationDescription, place } = object;
    const texts = [label, licensePlate, driverName];
    if (hasCurrentPosition) texts.push(destination, place, locationDescription?.address);
    return texts.join(' ');
  };
  const wordsByCriterion = new WeakMap<SearchCriterion, readonly string[]>();

  return (searchTerm) => {
    const words = searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);
    if (words.length === 0) return undefined;
    const isFound = createTextTest(searchTerm);
    if (hasCurrentPosition && words.some((word) => TIME.test(word))) {
      return { test: (object) => isFound(`${getText(object)} ${getTimes(object)}`) };
    }
    const criterion: SearchCriterion = {
      test: (object) => isFound(getText(object)),
      // As it is with every letter that is typed on.
      isNarrower: (previous) =>
        wordsByCriterion
          .get(previous)
          ?.every((part) => words.some((word) => word.includes(part))) ?? false,
    };
    wordsByCriterion.set(criterion, words);
    return criterion;
  };
}
