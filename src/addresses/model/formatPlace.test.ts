/*
 * Checks how a place is put into words from an address or a nearby town, and how coordinates
 * become degrees, minutes and seconds. The two location formatters get the same input, which shows
 * where their fallbacks differ.
 */
import { configureIntl } from '@/intl/model/configureIntl';
import {
  type DescribedPlace,
  formatLocationOrFallbackToShortPosition,
  formatLocationOrPosition,
} from './formatPlace';
import { formatPosition } from './formatPosition';

const translations = {
  'en-GB': {
    cvl_unknown_location: 'somewhere',
    mdx_position_unavailable: 'no position',
    rv_latitude_north: 'N',
    rv_latitude_south: 'S',
    rv_locationtype_near: '{$distance} from {$city} ( {$region} ), {$street}, {$country}',
    rv_locationtype_near_short: 'near {$city}',
    rv_longitude_east: 'E',
    rv_longitude_west: 'W',
  },
};
beforeEach(() => configureIntl({ locale: 'en-GB', translations, useMetricSystem: true }));

/**
 * Lacks region, street and country, so the long template yields "3 km from Kiel (  ), , ".
 * Removing the empty brackets, then the doubled and the final comma, leaves "3 km from Kiel".
 */
const near = { type: 'near', params: { city: 'Kiel', distance: '3 km' } };

test.each<[string, string, string, DescribedPlace]>([
  [
    'Main St',
    'Main St',
    'Main St',
    { locationDescription: { address: 'Main St' }, positionDescription: near },
  ],
  ['near Kiel', '3 km from Kiel', '3 km from Kiel', { positionDescription: near }],
  [
    'near Kiel',
    '3 km from Kiel',
    '',
    { locationDescription: { address: '' }, positionDescription: near },
  ],
  ['somewhere', 'somewhere', 'no position', { positionDescription: { type: 'near', params: {} } }],
  ['somewhere', 'somewhere', 'no position', { locationDescription: { address: 5 as never } }],
])('formats a location as "%s", "%s" or "%s"', (short, full, ofObject, place) => {
  expect(formatLocationOrPosition(place, true)).toBe(short);
  expect(formatLocationOrPosition(place)).toBe(full);
  const { locationDescription, positionDescription } = place;
  // An empty address is kept as '' here, whereas `formatLocationOrPosition` passes over it to the
  // nearby place. Empty `params` count as no description for both.
  expect(formatLocationOrFallbackToShortPosition(locationDescription, positionDescription)).toBe(
    ofObject,
  );
});

test.each([
  [`52° 30' 0" N, 1° 15' 0" W`, 52.5, -1.25],
  [`0° 0' 0" N, 0° 0' 0" E`, 0, 0],
  [`33° 59' 59.99" S, 0° 0' 7.5" E`, -33.99999972, 0.00208334],
  ['', 91, 0],
])('formats the position as %s', (expected, latitude, longitude) => {
  // 33.99999972° has 59.998992 seconds in its last minute; cut to 59.99 they stay below 60, which
  // rounding would reach. Latitude 91 is out of range and gives ''.
  expect(formatPosition({ latitude, longitude })).toBe(expected);
});
