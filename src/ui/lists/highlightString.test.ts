import { highlightString } from './highlightString';

/** Wraps the highlighted pieces in brackets. */
const mark = (term: string, text: string) =>
  highlightString(term, text)
    .map((piece) => (piece.highlight ? `[${piece.text}]` : piece.text))
    .join('');

test.each([
  { term: ' Van  Halen ', text: 'The van of Halena', expected: 'The [van] of [Halen]a' },
  { term: 'an', text: 'banana', expected: 'b[an][an]a' },
  { term: 'ab b', text: 'xabx', expected: 'xa[b]x' },
  { term: 'a.b (1)', text: 'axb (1)', expected: 'axb [(1)]' },
  { term: 'car🚗', text: 'Carport', expected: '[Car]port' },
  { term: "D'ARTE ipek", text: 'İpek, Via d’Arte', expected: '[İpek], Via [d’Arte]' },
  { term: '🚗 ', text: 'Carport', expected: 'Carport' },
])('"$term" highlights $expected', ({ term, text, expected }) => {
  expect(mark(term, text)).toBe(expected);
});
