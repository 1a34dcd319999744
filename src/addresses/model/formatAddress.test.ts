/*
 * Checks the one-line address, the name, the radius and the colour labels against expected texts.
 * The tests run with an English locale and metric units, set again before each case, because the
 * formatters read these settings globally.
 */
import { configureIntl } from '@/intl/model/configureIntl';
import { formatAddressColorName, getAddressCustomColors } from './addressColors';
import type { MaybeAddress } from './addresses';
import { formatAddress, formatAddressName, formatAddressRadius } from './formatAddress';

const translations = {
  'en-GB': {
    cvl_address_color_grey: 'Grey',
    cvl_address_color_steel_blue: 'Steel blue',
    cvl_address_color_white: 'White',
    rv_distunit_m: 'm',
  },
};
beforeEach(() => configureIntl({ locale: 'en-GB', translations, useMetricSystem: true }));

const london = {
  name1: 'Depot',
  street: '1 Main St',
  zip: 'AB1 2CD',
  city: 'London',
  countryCode: 'GB',
};

// The third item of a row is `withName`, which defaults to true. Without a country code the locale
// en-GB supplies GB, so the row with "Depot, " uses the format with the zip last. Its surplus
// spaces and commas disappear from both name and street.
test.each<[string, MaybeAddress, boolean?]>([
  ['Depot, 1 Main St, London AB1 2CD, GB', london],
  ['1 Main St, London AB1 2CD, GB', london, false],
  ['Hauptstr. 5, DE', { street: 'Hauptstr. 5', countryCode: 'DE' }],
  [
    'Hauptstr. 5, 24103 Kiel, DE',
    { street: 'Hauptstr. 5', zip: '24103', city: 'Kiel', countryCode: 'DE' },
  ],
  ['Malmö Skåne 211, SE', { zip: '211', city: 'Malmö', federalState: 'Skåne', countryCode: 'SE' }],
  ['Depot, 1 Main St, London', { name1: 'Depot, ', street: ' 1  Main St ,', city: 'London' }],
  ['', { name1: ' ', position: { latitude: 1, longitude: 1 } }],
  ['', undefined],
])('formats an address as "%s"', (expected, address, withName = true) => {
  expect(formatAddress(address, withName)).toBe(expected);
});

test.each<[string, MaybeAddress]>([
  ['Depot – Gate B', { name1: 'Depot ', name2: 'Gate', name3: 'B' }],
  ['Gate B', { name2: 'Gate', name3: 'B' }],
  ['', { name1: ' ' }],
  ['Gate', { name1: 5 as never, name2: 'Gate' }],
])('formats the name as "%s"', (expected, address) => {
  // The number 5 stands in for a malformed `name1`; it is ignored like a blank one, and no dash is
  // left in front of "Gate".
  expect(formatAddressName(address)).toBe(expected);
});

test.each([
  ['—', undefined],
  ['—', 0],
  ['250 m', 250],
  ['2,000 m', 5000],
])('formats the radius as %s', (expected, radius) => {
  // Zero gives the dash just like a missing radius, and 5000 is capped at 2000.
  expect(formatAddressRadius({ radius })).toBe(expected);
});

test.each([
  ['Depot', 'brightblue', '0|Depot\\20|Customers|more'],
  ['Customers', 'brightorange', '0|Depot\\20|Customers|more'],
  ['Depot', 'blue', '0|Depot'],
  ['Steel blue', 'brightblue', '0|'],
  ['Steel blue', 'brightblue', '0'],
  ['Grey', 'grey15', '0|Depot'],
  ['White', 'purple', '0|Depot'],
])('labels the colour %s', (expected, color, labels) => {
  // The first label names "brightblue" and the second "brightorange". Where the label is empty or
  // absent, the translated colour name is used, here "Steel blue".
  expect(formatAddressColorName(color, getAddressCustomColors(labels))).toBe(expected);
});
