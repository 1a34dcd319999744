import { isEmpty, isRecord } from './records';
import { isValidString } from './strings';

/** Separates the keys of a nested path: "locationDescription/address". */
const SEARCH_PROPERTY_OBJECT_SEPARATOR = '/';
export const SEARCH_STRING_SPLIT_WHITESPACE = /\s+/;

const PATTERN_CHARACTERS = /[$()*+.?[\\\]^{|}]/g;

export function getEscapedSearchTerm(term: string, ignoreCase = true): string {
  const trimmed = term.trim();
  return ignoreCase ? trimmed.toLowerCase() : trimmed;
}

/** Escapes the term so that it matches literally. */
export const createRegExp = (term: string | RegExp, ignoreCase = true): RegExp =>
  term instanceof RegExp
    ? term
    : new RegExp(term.trim().replace(PATTERN_CHARACTERS, '\\$&'), ignoreCase ? 'i' : '');

/** Checks whether a string contains every search word. For long lists, see `createListSearch`. */
export function createTextTest(searchTerm: string, ignoreCase = true): (text: string) => boolean {
  const words = searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);
  const patterns = words.map((word) => createRegExp(word, ignoreCase));
  return (text) => patterns.every((pattern) => pattern.test(text));
}

function getSearchText(record: object, property: string): string {
  let value: unknown = record;
  for (const key of property.split(SEARCH_PROPERTY_OBJECT_SEPARATOR)) {
    value = (value as Record<string, unknown>)[key];
    if (!value) return '';
  }
  return isRecord(value) ? Object.values(value).join(',') : String(value);
}

/** A record's searchable string: the given fields joined by spaces. */
function createSubject(record: object | undefined, properties: readonly string[]): string {
  if (!record || isEmpty(record)) return '';
  return properties.map((property) => getSearchText(record, property)).join(' ');
}

/** Whether every word of `text` occurs somewhere in the given fields. */
export function objectContainsText(
  record: object | undefined,
  text: string | undefined,
  properties: readonly string[],
  ignoreCase = true,
): boolean {
  if (!isValidString(text)) return true;
  if (!record || isEmpty(record)) return false;
  return createTextTest(text, ignoreCase)(createSubject(record, properties));
}
