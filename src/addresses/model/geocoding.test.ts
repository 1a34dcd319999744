/*
 * Checks the URL that a search text leads to, the conversion of responses into locations, and the
 * handling of failures. `fetch` is replaced by a spy, so the real request code runs without a
 * network.
 */
import { logger } from '@/core/logger';
import { createResponse } from '@/testing/testService';
import { geocode } from './geocoding';

// Jest hoists this above the imports, so `geocode` sees these fixed settings and the expected URL
// can be written out.
jest.mock('@/core/buildSettings', () => ({
  buildSettings: { mapServiceKey: 'SECRET', mapServiceUrl: 'https://maps.test', servers: {} },
}));

const respond = (body: unknown, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(createResponse({ body, status }));

test.each([
  ['berlin', 'geocode/berlin.json'],
  ['52.37, 4.89', 'reverseGeocode/52.37%2C%204.89.json'],
  ['52,', 'geocode/52%2C.json'],
  ['91,10', 'geocode/91%2C10.json'],
  ['../a?key=b#', 'geocode/..%2Fa%3Fkey%3Db%23.json'],
])('"%s" is sent as %s', async (text, path) => {
  // "52," is incomplete and "91,10" exceeds the latitude range, so both are searched as text.
  // Encoding the slash and "?" keeps them inside one path segment.
  const fetch = respond({});
  await geocode(text);
  expect(fetch.mock.lastCall?.[0]).toBe(
    `https://maps.test/search/2/${path}?idxSet=POI,PAD,Str,Xstr,Geo,Addr&key=SECRET&limit=25&typeAhead=true&language=en-GB`,
  );
});

test('results become locations, and those without an id or a position are dropped', async () => {
  const address = { country: 'Utopia', freeformAddress: 'Main St 5', municipality: 'Town, Shire' };
  const position = { lat: 52.5, lon: 13.4 };
  respond({
    summary: { numResults: 4 },
    results: [{ address, id: 'a', position }, { address, position }, { address, id: 'c' }, null],
  });
  // Only the first result has both id and position. The municipality is cut at its comma.
  expect(await geocode('main')).toEqual([
    {
      address: { ...address, municipality: 'Town' },
      formattedAddress: 'Main St 5, Utopia',
      locationId: 'a',
      position: { latitude: 52.5, longitude: 13.4 },
    },
  ]);

  respond({ summary: { numResults: 1 }, addresses: [{ address, position: '-33.9,-70.6' }] });
  // Reverse results have no id, so the coordinates are joined with "-"; the second hyphen is the
  // longitude's sign.
  expect(await geocode('-33.9,-70.6')).toMatchObject([{ locationId: '-33.9--70.6' }]);
});

test('a failed request is not an empty result, and the key stays out of the log', async () => {
  const info = jest.spyOn(logger, 'info');
  respond({}, 503);
  await expect(geocode('berlin')).rejects.toThrow();
  // The lookahead refuses the key anywhere after the logged path.
  expect(JSON.stringify(info.mock.calls)).toMatch(/berlin\.json(?!.*SECRET)/);
});
