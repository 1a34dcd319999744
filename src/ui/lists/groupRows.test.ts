import { groupRows } from './groupRows';

test('each run of items gets a header that knows its items, and its last item is marked', () => {
  const rows = groupRows(['a1', 'a2', 'b1'], String, (item) => item.charAt(0));
  expect(rows.map((row) => ('group' in row ? row.group : row.isLast))).toEqual([
    ['a1', 'a2'],
    false,
    true,
    ['b1'],
    true,
  ]);
});
