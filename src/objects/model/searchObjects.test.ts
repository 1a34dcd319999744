import { createListFilter } from '@/core/listFilter';
import type { EnrichedObject } from './enrichedObject';
import { createObjectSearch } from './searchObjects';

const van = {
  objectId: '1',
  label: '12 – Van North',
  licensePlate: 'KI-AB 5',
  driverName: 'Özlem İpek',
  destination: 'Hamburg',
  eta: '2026-01-07T10:00:00Z',
  locationDescription: { address: 'Hafenstraße 7' },
  place: 'Depot A.B',
  standStill: true,
  standstillMsgTime: new Date(2026, 0, 5, 14, 30).toISOString(),
  stealthMode: 'DEACTIVATED',
} as unknown as EnrichedObject;

test.each([
  ['van 12', true, true],
  ['12  NORTH', true, true],
  ['12 – Van', true, true],
  ['van 13', false, false],
  ['İpek', true, true],
  ['özlem ki-ab', true, true],
  ['a.b', true, false],
  ['v.n', false, false],
  ['hafen', true, false],
  ['hamburg', true, false],
  ['14:30 van', true, false],
  ['14:31', false, false],
  // A bare number does not match timestamps.
  ['30', false, false],
  ['  ', true, true],
])(
  '"%s" matches the van: %s; without the position permission: %s',
  (term, found, foundWithoutPosition) => {
    const finds = (hasCurrentPosition: boolean) =>
      createObjectSearch(hasCurrentPosition)(term)?.test(van) ?? true;
    expect([finds(true), finds(false)]).toEqual([found, foundWithoutPosition]);
  },
);

test('extending the search term retests only the previous matches', () => {
  let read: string[] = [];
  const fleet = ['Truck Kiel', 'Truck Husum', 'Van Kiel', 'Trike'].map((label) => ({
    get label() {
      read.push(label);
      return label;
    },
  })) as unknown as readonly EnrichedObject[];
  const search = createObjectSearch(true);
  const filter = createListFilter<EnrichedObject>();
  const type = (term: string) => {
    const left = filter(fleet, search(term)).filter(Boolean).length;
    const tested = read.length;
    read = [];
    return { tested, left };
  };
  expect(type('t')).toEqual({ tested: 4, left: 3 });
  expect(type('tru')).toEqual({ tested: 3, left: 2 });
  expect(type('tru k')).toEqual({ tested: 2, left: 2 });
  expect(type('tru kie')).toEqual({ tested: 2, left: 1 });
  expect(type('kie')).toEqual({ tested: 4, left: 2 });
  expect(type('')).toEqual({ tested: 0, left: 4 });
});
