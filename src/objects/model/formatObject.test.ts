import { configureIntl } from '@/intl/model/configureIntl';
import type { MaybeObject } from './enrichedObject';
import { formatObjectDestination, formatObjectPositionStatus } from './formatObject';
import {
  isObjectPositionStatusMoving,
  showParkingIcon,
  showParkingInactiveIcon,
  showSleepingLettersIcon,
} from './positionStatus';
import { shouldHideObjectDestination } from './stealth';

const NOW = Date.UTC(2026, 11, 26, 12);
const at = (hours: number) => new Date(NOW + hours * 3_600_000).toISOString();

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  const translations = {
    'en-GB': { cvl_unknown_location: 'somewhere', rv_kmh: 'km/h' },
  };
  configureIntl({ locale: 'en-GB', translations, useMetricSystem: true });
});

const driving = { ignitionOn: true, isInactive: false, speed: 54, standStill: false } as const;
const place = { lastGpsTime: at(-1), knownAddress: 'Kiel' };
const reports = {
  standstillMsgTime: at(-3),
  stealthMode: 'DEACTIVATED',
  stealthModeMsgTime: at(-2),
} as const;

test.each<[string, MaybeObject, object?]>([
  ['(54 km/h) 12:00, Kiel', { ...driving, ...place }],
  ['12:00, Kiel', { ...driving, ...place }, { hideSpeed: true }],
  ['12:00, Kiel', { ...driving, ...place, speed: 10 }],
  ['12:00, Kiel', { ...driving, ...place, objectClass: 'TRAILER' }],
  ['25/12, 13:00, Kiel', { ...place, standstillMsgTime: at(-24) }],
  ['11:00, Kiel', { ...place, ...reports }],
  ['12:00, Kiel', { ...place, ...reports, standStill: false }],
  ['11:00, Kiel', { ...driving, ...place, ...reports, speed: 0, stealthMode: 'ACTIVATED' }],
  ['somewhere', { ...driving, ...place }, { hasCurrentPosition: false }],
])('formats the position status as "%s"', (expected, object, options = {}) => {
  expect(formatObjectPositionStatus(object, options)).toBe(expected);
});

const visible = { destination: 'Husum', eta: at(1), stealthMode: 'DEACTIVATED' } as const;

test.each<[boolean, MaybeObject]>([
  [false, visible],
  [false, { ...visible, eta: at(-47) }],
  [true, { ...visible, eta: at(-49) }],
  [true, { destination: 'Husum', eta: at(1) }],
  [true, { ...visible, logbookMode: 'PRIVATE' }],
  [true, undefined],
])('the destination is hidden: %s', (isHidden, object) => {
  expect(shouldHideObjectDestination(object)).toBe(isHidden);
});

test('the destination includes the ETA and requires the position permission', () => {
  const object = { destination: ' Husum ', eta: at(1) };
  expect(formatObjectDestination(object, true)).toBe('14:00 Husum');
  expect(formatObjectDestination(object)).toBe('—');
});

const icons = {
  driving: isObjectPositionStatusMoving,
  parking: showParkingIcon,
  parkingInactive: showParkingInactiveIcon,
  sleeping: showSleepingLettersIcon,
};

test.each<[string, MaybeObject]>([
  ['driving', driving],
  ['driving', { ...driving, objectClass: 'TRAILER' }],
  ['parking', { ignitionOn: true, isInactive: false }],
  ['parkingInactive', { isInactive: false, standStill: false }],
  ['parkingInactive', { objectClass: 'TRAILER' }],
  ['sleeping', { ...driving, isInactive: true }],
  ['sleeping', undefined],
])('shows exactly one status icon: %s', (expected, object) => {
  const shown = Object.entries(icons).filter(([, isShown]) => isShown(object));
  expect(shown.map(([name]) => name)).toEqual([expected]);
});
