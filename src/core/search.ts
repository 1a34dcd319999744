export const SEARCH_STRING_SPLIT_WHITESPACE = /\s+/;

const PATTERN_CHARACTERS = /[$()*+.?[\\\]^{|}]/g;

export const getEscapedSearchTerm = (term: string): string => term.trim().toLowerCase();

/** Escapes the word so that it matches literally. */
export const createRegExp = (word: string): RegExp =>
  new RegExp(word.replace(PATTERN_CHARACTERS, '\\$&'), 'i');

/** Checks whether a string contains every search word. For long lists, see `createListSearch`. */
export function createTextTest(searchTerm: string): (text: string) => boolean {
  const words = searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);
  const patterns = words.map(createRegExp);
  return (text) => patterns.every((pattern) => pattern.test(text));
}
