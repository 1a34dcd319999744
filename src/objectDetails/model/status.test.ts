/*
 * Checks which status rows appear for an object and its device, and then their texts and warnings.
 * Most cases vary one field of a shared, fully filled record, so a row that appears or vanishes
 * can be traced to that field. The fixed clock matters for the registration dates, whose format
 * depends on the current year.
 */
import { configureIntl } from '@/intl/model/configureIntl';
import type { MaybeObject } from '@/objects/model/enrichedObject';
import type { VehicleObjectDetails } from '@/vocabulary/vehicleObjectDetails';
import { formatRegistrationDate } from './objectDetails';
import { getLowFuelEventThreshold, getStatusReadings } from './status';

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 11, 26, 12) });
  configureIntl({ locale: 'en-GB', translations: { 'en-GB': {} }, useMetricSystem: true });
});

const vehicle: MaybeObject = { objectClass: 'VEHICLE' };
const asset: MaybeObject = { objectClass: 'TRAILER' };
const diesel = { dieselExhaustFluidLevelPercentage: 50, fuelType: 'DIESEL' };
const full = { ...diesel, engineTotalHours: 60, fuelLevel: 30, linkDeviceType: 'MERVANTH' };

// The last column lists the expected rows in alphabetical order. An object of unknown class gets
// engine hours only, since the other rows depend on being a vehicle or an asset. The AdBlue level
// from another device still brings up the fuel row, without a text, but no row of its own.
test.each<[string, MaybeObject, VehicleObjectDetails | undefined, string]>([
  ['a vehicle with everything', vehicle, full, 'adblue engineHours fuel ignition odometer'],
  ['a vehicle without details', {}, undefined, 'ignition odometer'],
  ['an asset', asset, full, 'deviceBattery engineHours odometer'],
  ['an unknown object', undefined, full, 'engineHours'],
  ['a tyre-monitoring device', vehicle, { ...full, linkDeviceType: 'TPMSASSET' }, ''],
  ['an AdBlue level from another device', vehicle, diesel, 'fuel ignition odometer'],
  ['an AdBlue level for petrol', vehicle, { ...diesel, fuelType: 'PETROL' }, 'ignition odometer'],
  [
    'an AdBlue device that reports zero',
    vehicle,
    { ...diesel, dieselExhaustFluidLevelPercentage: 0, linkDeviceType: 'FENDRAK' },
    'engineHours fuel ignition odometer',
  ],
  ['an engine hours device', vehicle, { linkDeviceType: 'VORLA' }, 'engineHours ignition odometer'],
  ['zeros', vehicle, { engineTotalHours: 0, fuelLevelPercentage: 0 }, 'ignition odometer'],
])('the rows of %s', (_, object, details, rows) => {
  // Only the presence of a row matters here, so the names are sorted and the values ignored.
  const names = Object.keys(getStatusReadings(object, details, 0));
  expect(names.sort().join(' ')).toBe(rows);
});

// A percentage of zero is neither shown nor highlighted. With 12.5 and no volume neither value is
// an integer, so the text is empty, yet the level is still compared with the threshold.
test.each([
  [45, 30.25, /^45% \(30\.25 .+\)$/, false],
  [15, undefined, /^15%$/, false],
  [14, 0, /^14%$/, true],
  [0, 30, /^30 /, false],
  [12.5, undefined, /^$/, true],
])('fuel at %p percent and %p litres', (fuelLevelPercentage, fuelLevel, text, highlight) => {
  // The setting parses to 150 despite the space and the trailing letter, and a tenth of it is 15.
  // So 14 percent is highlighted and 15 is not.
  const threshold = getLowFuelEventThreshold({ LowFuelEventThreshold: { values: [' 150x'] } });
  const { fuel } = getStatusReadings(
    vehicle,
    { ...full, fuelLevel, fuelLevelPercentage },
    threshold,
  );
  expect(fuel).toEqual({ highlight, text: expect.stringMatching(text) });
});

// The two limits differ at 10 percent: it is already critical for the device battery but not yet
// low for AdBlue.
test.each([
  [9, true, true],
  [10, false, true],
  [11, false, false],
])('warnings for AdBlue and the device battery at %p percent', (level, adblue, battery) => {
  const details = { ...full, dieselExhaustFluidLevelPercentage: level };
  const object = { ...asset, telematicDeviceBatteryLevelPercentage: level };
  expect(getStatusReadings(vehicle, details, 0).adblue?.highlight).toBe(adblue);
  expect(getStatusReadings(object, details, 0).deviceBattery?.highlight).toBe(battery);
});

test('engine hours arrive as seconds and are not folded into days', () => {
  // 360 000 seconds make 100 hours, and the remaining 300 make 5 minutes.
  const { engineHours } = getStatusReadings(vehicle, { engineTotalHours: 360_300 }, 0);
  expect(engineHours?.text).toBe('100 h 5 min');
});

// The year is left out for a date in the current year of the faked clock. Text that is not an ISO
// date is only trimmed, and a bare year stays as it is.
test.each([
  ['2019-03-07T12:00:00Z', '07/03/2019'],
  ['2026-03-07T12:00:00Z', '07/03'],
  [' 7.3.2019 ', '7.3.2019'],
  ['2019', '2019'],
])('the registration date %p reads %p', (registrationDate, text) => {
  expect(formatRegistrationDate({ registrationDate })).toBe(text);
});
