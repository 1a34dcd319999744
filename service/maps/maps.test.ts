/*
 * Checks that the parts of the invented map agree with each other: labels across neighbouring
 * tiles, addresses against reverse geocoding, and search results against their own positions.
 * These tests call the map functions directly. The last group starts a service and checks status
 * codes and escaping over HTTP.
 */
import { type Service, startService } from '../server.ts';
import { addressText, placeIn, towns } from '../world/region.ts';
import { drawTile } from './drawTile.ts';
import { project, WORLD } from './plane.ts';
import { chargingStations, findAddress, findPlaces } from './search.ts';
import { createView } from './view.ts';

const KIEL = { latitude: 54.3165, longitude: 10.123 };
const addressAt = ({ lat, lon }: { lat: number; lon: number }) =>
  findAddress({ latitude: lat, longitude: lon }, 'en-GB')[0]?.freeformAddress;

test.each([8, 11, 16, 18])('labels continue across tile edges at zoom %i', (zoom) => {
  // The share of the map's width and height, times the number of tiles per side, gives the column
  // and row.
  const [x = 0, y = 0] = project(KIEL).map((metres) => Math.floor((metres / WORLD) * 2 ** zoom));
  // Measures from the shared edge, so that both tiles describe a label alike: 261 in the left tile
  // and 5 in the right one both become 5.0. Rounding and sorting remove differences that do not
  // matter.
  const labelsOnEdge = (column: number, row: number, edge: number) =>
    [
      ...drawTile(createView(zoom, column, row)).matchAll(
        /translate\((.+?),(.+?)\).*?([^>]+)<\/text/gs,
      ),
    ]
      .filter(([, left]) => Math.abs(Number(left) - edge) < 20)
      .map(
        ([, left, top, text]) =>
          `${text} ${(Number(left) - edge).toFixed(1)} ${Number(top).toFixed(1)}`,
      )
      .sort();
  const edges = [-1, 0].flatMap((i) => [-1, 0, 1, 2].map((j) => [x + i, y + j] as const));

  const fromLeft = edges.flatMap(([column, row]) => labelsOnEdge(column, row, 256));
  // Two empty lists would also be equal, so the comparison needs at least one label.
  expect(fromLeft).not.toEqual([]);
  expect(edges.flatMap(([column, row]) => labelsOnEdge(column + 1, row, 0))).toEqual(fromLeft);
});

test('reverse geocoding agrees with the addresses of the fleet, and finds none at sea', () => {
  const places = towns.flatMap((town) =>
    town.streets.slice(0, 2).map((street) => placeIn(town, street, 0.8)),
  );
  expect(places.map(({ position }) => findAddress(position, 'en-GB')[0]?.freeformAddress)).toEqual(
    places.map(addressText),
  );
  expect(addressAt({ lat: 54.5, lon: 7 })).toBeUndefined();
});

// The queries leave out accents, write ss for ß and give only part of a street name; the patterns
// show what must still be found.
test.each([
  ['lubeck', /^23552 Lübeck$/],
  ['bahnhofstrasse 12, kiel', /^Bahnhofstraße 12, 24103 Kiel$/],
  ['weg 30 berlin', /weg \d+, \d{5} Berlin$/],
  ['rue 5 paris', /^Rue \w+ \d+, \d{5} Paris$/],
])('finds "%s"', (text, expected) => {
  expect(findPlaces(text, 5, 'en-GB')[0]?.address.freeformAddress).toMatch(expected);
});

test('search results and charging stations lie at their address', () => {
  const stations = chargingStations(
    { latitude: 48.9, longitude: 2.3 },
    { latitude: 48.8, longitude: 2.4 },
    100,
    'en-GB',
  );
  for (const results of [stations, findPlaces('kamp 17 kiel', 10, 'en-GB')]) {
    // Guards the next comparison, which would hold for an empty list too.
    expect(results.length).toBeGreaterThan(3);
    // House numbers are removed from both sides, so only street, postcode and town have to agree:
    // "Bahnhofstraße 12, 24103 Kiel" becomes "Bahnhofstraße 24103 Kiel".
    expect(results.map(({ position }) => addressAt(position)?.replace(/ \d+,/, ''))).toEqual(
      results.map(({ address }) => address.freeformAddress.replace(/ \d+,/, '')),
    );
  }
});

describe('over HTTP', () => {
  let service: Service;
  beforeAll(async () => {
    // Port 0 lets the system pick a free port, so the tests take the address from service.url.
    service = await startService({ port: 0, fleet: 1, moving: false });
  });
  afterAll(() => service.close());

  // Latitude 54.5, longitude 7 is the point at sea that has no address above. Zoom 3 has 2 ** 3 =
  // 8 columns, numbered 0 to 7, so column 8 is refused.
  test.each([
    ['/de_de/rovanta/legal/terms/', 200],
    ['/en_gb/contact/?locale=en-GB', 200],
    ['/maps/embed/v1/streetview?location=54.32,10.12', 200],
    ['/maps/embed/v1/streetview?location=54.5,7', 404],
    ['/maps/search/?query=north', 400],
    ['/map/1/tile/basic/main/3/8/0.png', 400],
  ])('%s responds with %i', async (path, status) => {
    expect((await fetch(service.url + path)).status).toBe(status);
  });

  test('a share link shows its text without interpreting it', async () => {
    const response = await fetch(
      `${service.url}/maps/search/?query=54.3,10.1&destination="><script>x`,
    );
    const html = await response.text();
    // The quote and the angle brackets must arrive as character references, or the text could
    // close the attribute and open a tag.
    expect(html).toContain('&#34;&#62;&#60;script&#62;x');
    expect(html).not.toContain('<script');
  });
});
