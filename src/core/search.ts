import { isEmpty, isRecord } from './records';
import { isValidString } from './strings';

/** Leads into nested records: "locationDescription/address". */
export const SEARCH_PROPERTY_OBJECT_SEPARATOR = '/';
export const SEARCH_STRING_SPLIT_WHITESPACE = /\s+/;

const PATTERN_CHARACTERS = /[$()*+.?[\\\]^{|}]/g;

export function getEscapedSearchTerm(term: string, ignoreCase = true): string {
  const trimmed = term.trim();
  return ignoreCase ? trimmed.toLowerCase() : trimmed;
}

/** A pattern that finds the term literally. */
export const createRegExp = (term: string | RegExp, ignoreCase = true): RegExp =>
  term instanceof RegExp
    ? term
    : new RegExp(term.trim().replace(PATTERN_CHARACTERS, '\\$&'), ignoreCase ? 'i' : '');

/** Makes the test whether every word of a search occurs in a text, in any order. */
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

/** The text in which a record is searched: its fields joined by blanks. */
export function createSubject(record: object | undefined, properties: readonly string[]): string {
  if (!record || isEmpty(record)) return '';
  return properties.map((property) => getSearchText(record, property)).join(' ');
}

/** Whether every word of the text occurs in the record's fields. */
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
