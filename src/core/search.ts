import { straightenQuotes } from './strings';

export const SEARCH_STRING_SPLIT_WHITESPACE = /\s+/;

/** The term as sent to the place search. */
export const getEscapedSearchTerm = (term: string): string =>
  straightenQuotes(term.trim().toLowerCase());

/** Letters whose lower case is longer or depends on their position. */
const FOLDED: Record<string, string> = { İ: 'i', Σ: 'σ', ς: 'σ' };

/**
 * Makes texts comparable regardless of case and apostrophes, for which many people type an accent.
 * Every search compares folded texts. The length stays the same, so offsets are also valid in the
 * original text. One pattern for all, because lists fold thousands of texts.
 */
export const foldText = (text: string): string =>
  text.replace(/[‘’‚´`İΣς]/g, (character) => FOLDED[character] ?? "'").toLowerCase();

/** The words of a search term, folded. */
export const getSearchWords = (searchTerm: string): string[] =>
  foldText(searchTerm).split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);

/** Checks whether a string contains the whole search term, spaces included. */
export const containsText = (text: string, searchTerm: string): boolean =>
  foldText(text).includes(foldText(searchTerm));

/** Checks whether a string contains every search word. For long lists, see `createListSearch`. */
export function createTextTest(searchTerm: string): (text: string) => boolean {
  const words = getSearchWords(searchTerm);
  return (text) => words.every((word) => foldText(text).includes(word));
}
