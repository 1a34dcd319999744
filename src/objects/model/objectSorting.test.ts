/*
 * Checks object sorting in two ways. A small fleet is sorted by each criterion and compared with a
 * fixed order of ids. Then one sorter is kept through many random changes and must agree with a
 * new sorter every time, which guards the state it carries between calls.
 */
import { createSorter } from '@/core/ranking';
import type { EnrichedObject } from './enrichedObject';
import { createObjectSortKeys } from './objectSorting';

/**
 * All three fields are needed for an object to count as moving.
 */
const DRIVES = { ignitionOn: true, isInactive: false, standStill: false };

/**
 * Ids are single letters, so a whole order fits in a string such as 'fcbdae'. The spread comes
 * last, so an object's own fields override the defaults.
 */
const fleet = Object.entries({
  a: { name: 'beta', licensePlate: 'K 2', ...DRIVES, topSeverity: 'WARNING' },
  b: { number: '10', name: 'Zeta', availabilityStatus: 'BUSY', eta: '2026-01-02T00:00:00Z' },
  c: { number: '10', name: 'alpha', licensePlate: 'k 1', availabilityStatus: 'AVAILABLE' },
  d: { objectClass: 'TRAILER', name: 'Ärmel', ...DRIVES, topSeverity: 'CATASTROPHIC' },
  e: { isInactive: true, eta: '2026-01-01T00:00:00Z', availabilityStatus: 'NOT_AVAILABLE' },
  f: { number: '10' },
}).map(([objectId, fields]) => ({ objectId, topSeverity: 'NONE', isInactive: false, ...fields }));
const objects = fleet as unknown as readonly EnrichedObject[];
const EVENT_LEVELS = { c: 'WARNING', e: 'ALARM1' };

// With status and label, d and a move and come first, f, c and b are parked, and e is inactive:
// 'dafcbe'. Unknown criteria are skipped, and without criteria the input order stays.
test.each([
  [['label'], 'fcbdae'],
  [['licensePlate', 'label'], 'cafbde'],
  [['status', 'label'], 'dafcbe'],
  [['availability', 'label'], 'cbefad'],
  [['eta', 'label'], 'ebfcda'],
  [['events', 'label'], 'ecfbda'],
  [['tpms', 'label'], 'dafcbe'],
  [['unknown', 'label'], 'fcbdae'],
  [[], 'abcdef'],
])('sorts by %s', (sortings, expected) => {
  const sorted = createSorter<EnrichedObject>()(
    objects,
    createObjectSortKeys(sortings, EVENT_LEVELS),
  );
  expect(sorted.map(({ objectId }) => objectId).join('')).toBe(expected);
});

test('incremental sorting matches a fresh sort after many changes', () => {
  // A fixed seed makes each run repeat the same changes. The first two draws, 117649 % 4 = 1 and
  // 1977326743 % 3 = 1, give item 0 the values 'B' and 2.
  const random = (count: number) => {
    seed = (seed * 16807) % 2147483647;
    return seed % count;
  };
  let seed = 7;
  interface Item {
    readonly id: number;
    readonly first?: string;
    readonly second?: number;
  }
  // So few values, undefined among them, make ties and missing keys frequent.
  const createItem = (id: number): Item => ({
    id,
    first: ['a', 'B', 'ä', undefined][random(4)],
    second: [1, 2, undefined][random(3)],
  });
  let sortKeys = [({ first }: Item) => first, ({ second }: Item) => second];
  let items = Array.from({ length: 60 }, (_, id) => createItem(id));
  const sort = createSorter<Item>();
  for (let round = 0; round < 200; round += 1) {
    // The sorter detects changes by identity, so an unchanged item must remain the same object.
    items = items.map((item) => (random(20) === 0 ? createItem(item.id) : item));
    if (random(20) === 0) items = items.slice(1);
    // `toReversed` returns a new array; reversing in place would keep the reference by which the
    // sorter notices new keys.
    if (random(10) === 0) sortKeys = sortKeys.toReversed();
    expect(sort(items, sortKeys)).toEqual(createSorter<Item>()(items, sortKeys));
  }
});
