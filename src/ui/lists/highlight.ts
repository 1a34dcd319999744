import { createRegExp, getEscapedSearchTerm, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import { getTextWithoutEmoji } from '@/core/strings';

/** A run of a text that is one of the words looked for, or lies between them. */
export interface TextPiece {
  highlight: boolean;
  /** Where in the text it begins. */
  start: number;
  text: string;
}

const getSearchWords = (searchTerm: string): string[] =>
  getTextWithoutEmoji(getEscapedSearchTerm(searchTerm))
    .split(SEARCH_STRING_SPLIT_WHITESPACE)
    .filter(Boolean);

/** Where the occurrences of a word begin and end, also those that overlap. */
function getEdges(text: string, word: string): number[] {
  const ahead = new RegExp(`(?=(${createRegExp(word).source}))`, 'gi');
  return [...text.matchAll(ahead)].flatMap(({ 1: found = '', index }) => [
    index,
    index + found.length,
  ]);
}

/** Cuts a text at the edges of every word of the search term; joined, the pieces are the text. */
export function highlight(searchTerm: string, text: string): TextPiece[] {
  const words = getSearchWords(searchTerm);
  const edges = new Set([0, text.length, ...words.flatMap((word) => getEdges(text, word))]);
  const cuts = [...edges].sort((a, b) => a - b);
  return cuts.slice(1).map((end, index) => {
    const start = cuts[index] ?? 0;
    const piece = text.slice(start, end);
    return { highlight: words.includes(piece.toLowerCase()), start, text: piece };
  });
}
