import { createRegExp, getEscapedSearchTerm, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import { getTextWithoutEmoji } from '@/core/strings';

/** A substring that is either a search match or the text between matches. */
export interface TextPiece {
  highlight: boolean;
  /** Offset in the full string. */
  start: number;
  text: string;
}

const getSearchWords = (searchTerm: string): string[] =>
  getTextWithoutEmoji(getEscapedSearchTerm(searchTerm))
    .split(SEARCH_STRING_SPLIT_WHITESPACE)
    .filter(Boolean);

/** The start and end offsets of every occurrence of `word`, including overlapping ones. */
function getEdges(text: string, word: string): number[] {
  const ahead = new RegExp(`(?=(${createRegExp(word).source}))`, 'gi');
  return [...text.matchAll(ahead)].flatMap(({ 1: found = '', index }) => [
    index,
    index + found.length,
  ]);
}

/** Splits `text` at the boundaries of each search word. The pieces concatenate back to `text`. */
export function highlightString(searchTerm: string, text: string): TextPiece[] {
  const words = getSearchWords(searchTerm);
  const edges = new Set([0, text.length, ...words.flatMap((word) => getEdges(text, word))]);
  const cuts = [...edges].sort((a, b) => a - b);
  return cuts.slice(1).map((end, index) => {
    const start = cuts[index] ?? 0;
    const piece = text.slice(start, end);
    return { highlight: words.includes(piece.toLowerCase()), start, text: piece };
  });
}
