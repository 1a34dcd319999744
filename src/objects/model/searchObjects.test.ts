/*
 * Checks which terms find an object and, above all, which must not. Each term goes through the
 * real search text and text test, once with and once without the position permission. A second
 * table changes one privacy-related value at a time and expects a term that matched before to stop
 * matching.
 */
import { createTextTest } from '@/core/search';
import { formatSpeed } from '@/intl/model/formatQuantities';
import type { EnrichedObject } from './enrichedObject';
import type { PositionStatusOptions } from './formatObject';
import { createObjectSearchTexts } from './searchObjects';

/**
 * Times are built from local parts, so that 14:30 and 10:15 read the same in every time zone.
 * Months count from 0, so 0 is January.
 */
const van = {
  objectId: '1',
  label: '12 – Van North',
  licensePlate: 'KI-AB 5',
  driverName: 'Özlem İpek',
  destination: 'Hamburg',
  eta: new Date(2026, 0, 7, 10, 15).toISOString(),
  locationDescription: { address: 'Hafenstraße 7' },
  knownAddress: 'Depot A.B',
  standStill: true,
  standstillMsgTime: new Date(2026, 0, 5, 14, 30).toISOString(),
  stealthMode: 'DEACTIVATED',
} as unknown as EnrichedObject;

/**
 * The term is needed twice: to build the test and to choose the text, since times are included
 * only for terms that contain one.
 */
const isFound = (object: EnrichedObject, term: string, options: PositionStatusOptions) =>
  createTextTest(term)(createObjectSearchTexts(options)(term)(object));

// The ETA counts as stale two days after it has passed. Fixing the clock at noon on 6 January
// keeps the ETA of 7 January valid; with the real date the destination would be hidden and its
// rows would fail.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 0, 6, 12) }));

// 'a.b' and 'v.n' show that a dot is matched literally: the second would find "Van" if it were a
// pattern.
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
    const finds = (hasCurrentPosition: boolean) => isFound(van, term, { hasCurrentPosition });
    expect([finds(true), finds(false)]).toEqual([found, foundWithoutPosition]);
  },
);

// The speed row includes 10:15 because speeds are searched only along with a time. That time still
// matches when speeds are hidden, so only the speed can make the term fail.
test.each<[string, string, Partial<EnrichedObject>, boolean]>([
  ['the destination of a private trip', 'hamburg', { logbookMode: 'PRIVATE' }, false],
  ['the ETA of a private trip', '10:15', { logbookMode: 'PRIVATE' }, false],
  ['the destination in stealth mode', 'hamburg', { stealthMode: 'ACTIVATED' }, false],
  ['the ETA in stealth mode', '10:15', { stealthMode: 'ACTIVATED' }, false],
  ['the speed when speeds are hidden', `10:15 ${formatSpeed(87)}`, {}, true],
])('does not match %s', (_, term, fields, hideSpeed) => {
  // Without a class the van counts as a vehicle, and with these flags and 87 km/h its speed is
  // shown.
  const driving = { ...van, ignitionOn: true, isInactive: false, speed: 87, standStill: false };
  const matches = (object: EnrichedObject, hideSpeed: boolean) =>
    isFound(object, term, { hasCurrentPosition: true, hideSpeed });
  // Proves that the term is found at first, so the failure to match below comes from the changed
  // value.
  expect(matches(driving, false)).toBe(true);
  expect(matches({ ...driving, ...fields }, hideSpeed)).toBe(false);
});
