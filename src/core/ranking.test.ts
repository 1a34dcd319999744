import { collator } from './comparators';
import { createSorter } from './ranking';

jest.mock('./comparators', () => {
  const actual = jest.requireActual('./comparators');
  return { ...actual, collator: { compare: jest.fn(actual.collator.compare) } };
});

test('sorts names by locale with few comparisons, even on Hermes', () => {
  // Like the `sort` of Hermes, this one gains nothing from a list that is nearly in order.
  const { sort } = Array.prototype;
  const mockedSort = jest.spyOn(Array.prototype, 'sort').mockImplementation(function (
    this: unknown[],
    compare,
  ) {
    return sort.call(
      this.map((_, index) => this[(index * 7919) % this.length]),
      compare,
    );
  });
  const towns = ['Kiel', 'Köln', 'Ulm', 'Überlingen', 'Zeven', 'Aalen', 'Ähtäri'];
  const names = Array.from({ length: 2000 }, (_, id) => `${towns[id % 7]} ${(id * 37) % 2000}`);
  const sorted = createSorter<string>()(names, [(name) => name]);
  mockedSort.mockRestore();
  expect(sorted).toEqual([...names].sort(new Intl.Collator().compare));
  expect(jest.mocked(collator.compare).mock.calls.length).toBeLessThan(2 * names.length);
});
