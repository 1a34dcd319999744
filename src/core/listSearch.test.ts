import { createListSearch } from './listSearch';
import type { State } from './types';

type Item = { readonly text: string };
const toItems = (...texts: string[]): Item[] => texts.map((text) => ({ text }));

function createSearch(initialItems: readonly (Item | undefined)[]) {
  const read: string[] = [];
  const inputs = {
    items: initialItems,
    getText: ({ text }: Item) => {
      read.push(text);
      return text;
    },
  };
  const search = createListSearch(
    () => inputs.items,
    () => inputs.getText,
  );
  const selectMatches = search.createSelectMatches((state: State) => String(state.term));
  const find = (term: string) => selectMatches({ term }).map(({ text }) => text);
  return { find, inputs, prepare: search.prepare, read };
}

test.each([
  [' kiel  TRUCK ', 'Truck Kiel', true],
  ['truck husum', 'Truck Kiel', false],
  ['t.uck', 'Truck Kiel', false],
  ['İpek', 'Özlem İpek', true],
  ['ΟΔΟΣ', 'ΟΔΟΣΤΡΩΜΑ', true],
  ['dell’arte', "Via dell'Arte", true],
  ["'s-Herto", '‘s-Hertogenbosch', true],
  ['rudi’s', 'Rudi´s Getränke', true],
])('"%s" matches "%s": %s', (term, text, isFound) => {
  expect(createSearch(toItems(text)).find(term)).toEqual(isFound ? [text] : []);
});

test('follows the list and its texts, and formats each item once', () => {
  const [truck, van, trike] = toItems('Truck', 'Van', 'Trike');
  const { find, inputs, read } = createSearch([truck, undefined, van]);
  expect(find(' ')).toEqual(['Truck', 'Van']);
  expect(read).toEqual([]);
  expect(['t', 'tri', 'n'].map(find)).toEqual([['Truck'], [], ['Van']]);

  inputs.items = [undefined, trike, truck, van];
  expect(find('t')).toEqual(['Trike', 'Truck']);
  inputs.items = [van];
  expect(find('t')).toEqual([]);
  expect(read).toEqual(['Truck', 'Van', 'Trike']);

  inputs.getText = () => 'Transporter';
  expect(find('t')).toEqual(['Van']);
});

test('prepares in slices, and a search completes an unfinished preparation', () => {
  const items = toItems('a1', 'b2', 'a3');
  const { find, inputs, prepare, read } = createSearch(items);
  expect(prepare({}, 0)).toBe(false);
  expect(read).toEqual(['a1']);
  expect(find('a')).toEqual(['a1', 'a3']);
  expect(prepare({}, 0)).toBe(true);

  // An interrupted slice must not leave another list's texts behind.
  inputs.items = toItems('b4', 'b5');
  prepare({}, 0);
  inputs.items = items;
  expect(find('b')).toEqual(['b2']);
});
