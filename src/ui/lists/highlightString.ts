import { foldText, getSearchWords } from '@/core/search';
import { getTextWithoutEmoji } from '@/core/strings';

/** A substring that is either a search match or the text between matches. */
export interface TextPiece {
  highlight: boolean;
  /** Offset in the full string. */
  start: number;
  text: string;
}

/** The start and end offsets of every occurrence of `word`, including overlapping ones. */
function getEdges(text: string, word: string): number[] {
  const edges = [];
  for (let start = text.indexOf(word); start >= 0; start = text.indexOf(word, start + 1)) {
    edges.push(start, start + word.length);
  }
  return edges;
}

/** Splits `text` at the boundaries of each search word. The pieces concatenate back to `text`. */
export function highlightString(searchTerm: string, text: string): TextPiece[] {
  const words = getSearchWords(getTextWithoutEmoji(searchTerm));
  const folded = foldText(text);
  const edges = new Set([0, text.length, ...words.flatMap((word) => getEdges(folded, word))]);
  const cuts = [...edges].sort((a, b) => a - b);
  return cuts.slice(1).map((end, index) => {
    const start = cuts[index] ?? 0;
    const highlight = words.includes(folded.slice(start, end));
    return { highlight, start, text: text.slice(start, end) };
  });
}
