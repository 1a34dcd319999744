import { getEscapedSearchTerm, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import type { EnrichedObject } from './enrichedObject';
import type { Criterion } from './filterList';
import {
  formatObjectDestination,
  formatObjectPositionStatus,
  type PositionStatusOptions,
} from './formatObject';
import { getObjectLicensePlate } from './objectGetters';

/** Everything that the row of an object tells: what can be read there can be found. */
function createSearchText(object: EnrichedObject, options: PositionStatusOptions): string {
  const { destination, driverName, locationDescription, name, number } = object;
  const { hasCurrentPosition } = options;
  return [
    name,
    number,
    driverName,
    getObjectLicensePlate(object),
    hasCurrentPosition && destination,
    hasCurrentPosition && locationDescription?.address,
    formatObjectDestination(object, hasCurrentPosition, ''),
    formatObjectPositionStatus(object, options),
  ]
    .filter(Boolean)
    .join(' ')
    .toLowerCase();
}

type SearchCriterion = Criterion<EnrichedObject>;

/** Nothing is sought where there is no word. */
export type ObjectSearch = (searchTerm: string) => SearchCriterion | undefined;

/**
 * Makes the search through objects: all words have to occur, in any order and case. The text of an
 * object is written once and kept as long as its record stays the same.
 */
export function createObjectSearch(options: PositionStatusOptions): ObjectSearch {
  const texts = new WeakMap<EnrichedObject, string>();
  const getText = (object: EnrichedObject): string => {
    let text = texts.get(object);
    if (text === undefined) {
      text = createSearchText(object, options);
      texts.set(object, text);
    }
    return text;
  };

  const soughtWords = new WeakMap<SearchCriterion, readonly string[]>();

  return (searchTerm) => {
    const words = getEscapedSearchTerm(searchTerm)
      .split(SEARCH_STRING_SPLIT_WHITESPACE)
      .filter(Boolean);
    if (words.length === 0) return undefined;
    const criterion: SearchCriterion = {
      test: (object) => {
        const text = getText(object);
        return words.every((word) => text.includes(word));
      },
      // As it is with every letter that is typed on.
      isNarrower: (former) =>
        soughtWords.get(former)?.every((part) => words.some((word) => word.includes(part))) ??
        false,
    };
    soughtWords.set(criterion, words);
    return criterion;
  };
}
