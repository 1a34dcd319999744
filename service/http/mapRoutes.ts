/*
 * Answers map requests locally, in the URL and JSON shapes that the app expects. Handlers parse
 * the position or tile from the URL, reject bad input with a 400, and leave the lookup to the
 * search module and the page builders. Address lookup also decides whether street view exists at a
 * position. The tile renderer is the only shared state: the first real tile starts it and closing
 * the app stops it.
 */
import type { FastifyInstance } from 'fastify';
import { HttpError } from '../core/httpError.ts';
import { chargingStations, findAddress, findPlaces } from '../maps/search.ts';
import type { startTileRenderer } from '../maps/tiles.ts';
import { placePage } from '../pages/placePage.ts';
import { streetViewPage } from '../pages/streetViewPage.ts';
import type { Position } from '../world/geometry.ts';

/**
 * The highest zoom served, so levels 0 to 22 are valid.
 */
const MAX_ZOOM = 22;
/**
 * The first item is the layer name handed to the renderer, the second the URL prefix.
 */
const TILE_PATHS = [
  ['base', '/map/1/tile/basic/main'],
  ['traffic', '/traffic/map/4/tile/incidents/s3'],
] as const;

/**
 * Serves every valid tile when blankTiles is set, so that no renderer starts.
 */
const EMPTY_PNG = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAAC0lEQVR4nGNgAAIAAAUAAXpeqz8AAAAASUVORK5CYII=',
  'base64',
);

/**
 * Covers the parameters of all the routes together. Each route fills in only those named in its
 * own path.
 */
interface Request {
  Params: Record<'text' | 'z' | 'x' | 'y', string>;
  Querystring: Record<string, string | undefined>;
}

/**
 * Reads "latitude,longitude", such as "52.5,13.4". A missing or unreadable number becomes NaN,
 * which fails both comparisons and so ends in the 400. Longitudes up to 360 either way are
 * accepted.
 */
function parsePosition(text = ''): Position {
  const [latitude = Number.NaN, longitude = Number.NaN] = text.split(',').map(Number.parseFloat);
  if (Math.abs(latitude) <= 90 && Math.abs(longitude) <= 360) return { latitude, longitude };
  throw new HttpError(400, `"${text}" is not a position.`);
}

/**
 * Zoom level z has 2^z tiles along each axis, so at zoom 3 both x and y run from 0 to 7. Fractions
 * and non-numeric text are rejected too.
 */
function parseTile(params: Request['Params']) {
  const [zoom, x, y] = [Number(params.z), Number(params.x), Number(params.y)];
  const isIndex = (value: number, count: number) =>
    Number.isInteger(value) && value >= 0 && value < count;
  if (isIndex(zoom, MAX_ZOOM + 1) && isIndex(x, 2 ** zoom) && isIndex(y, 2 ** zoom))
    return { zoom, x, y };
  throw new HttpError(400, 'No such tile.');
}

/**
 * The name becomes the key of the list, because the routes differ in what they call it.
 */
const toResponse = <Name extends string, Result>(name: Name, results: Result[]) => ({
  summary: { numResults: results.length },
  [name]: results,
});

/**
 * Undefined when no address is found, which the street view routes take to mean that there is no
 * imagery.
 */
const addressText = (position: Position) => findAddress(position, 'en-GB')[0]?.freeformAddress;

/** Stand-ins for the third-party map services: tiles, search, street view and the map website. */
export function mapRoutes(app: FastifyInstance, blankTiles = false): void {
  // Holds the promise and not the renderer, so tiles requested while it is still starting share
  // one instance.
  let renderer: Promise<ReturnType<typeof startTileRenderer>> | undefined;
  app.addHook('onClose', async () => {
    // Does nothing if no tile was ever rendered, and waits for a renderer that is still starting.
    await (await renderer)?.stop();
  });

  for (const [layer, path] of TILE_PATHS) {
    app.get<Request>(`${path}/:z/:x/:y.png`, async ({ params }, reply) => {
      // Checked before the blank reply, so an invalid tile gives a 400 in both modes.
      const tile = parseTile(params);
      if (blankTiles) return reply.type('image/png').send(EMPTY_PNG);
      // Loaded on demand, because most tests need no tiles.
      renderer ??= import('../maps/tiles.ts').then((tiles) => tiles.startTileRenderer());
      const png = await (await renderer).get({ layer, ...tile });
      return reply.type('image/png').header('cache-control', 'public, max-age=3600').send(png);
    });
  }

  app.get<Request>('/search/2/geocode/:text.json', ({ params, query }) =>
    toResponse(
      'results',
      findPlaces(params.text, Number(query.limit) || 10, query.language ?? 'en-GB'),
    ),
  );

  app.get<Request>('/search/2/reverseGeocode/:text.json', ({ params, query }) => {
    const position = parsePosition(params.text);
    // Rebuilt from the parsed numbers, so "52.50,13.4" comes back as "52.5,13.4".
    const text = `${position.latitude},${position.longitude}`;
    const addresses = findAddress(position, query.language ?? 'en-GB');
    return toResponse(
      'addresses',
      addresses.map((address) => ({ position: text, address })),
    );
  });

  // The area comes from the two corners in the query. The text in the path is not used, and a
  // missing corner gives a 400.
  app.get<Request>('/search/2/poiSearch/:text.json', ({ query }) =>
    toResponse(
      'results',
      chargingStations(
        parsePosition(query.topLeft),
        parsePosition(query.btmRight),
        Number(query.limit) || 10,
        query.language ?? 'en-GB',
      ),
    ),
  );

  // Reports a lack of imagery in the status field of a normal response, while the embed route
  // below answers 404 for the same position.
  app.get<Request>('/maps/api/streetview/metadata', ({ query }) => ({
    status: addressText(parsePosition(query.location)) ? 'OK' : 'ZERO_RESULTS',
  }));

  app.get<Request>('/maps/embed/v1/streetview', ({ query }, reply) => {
    const position = parsePosition(query.location);
    const address = addressText(position);
    if (!address) throw new HttpError(404, 'No street view here.');
    // Missing or unreadable values fall back to the defaults. A field of view of 0 also becomes
    // 90.
    const camera = {
      heading: Number(query.heading) || 0,
      pitch: Number(query.pitch) || 0,
      fov: Number(query.fov) || 90,
    };
    return reply.type('text/html').send(streetViewPage(position, address, camera));
  });

  app.get<Request>('/maps/search/', ({ query }, reply) => {
    const position = parsePosition(query.query);
    // An empty destination also falls through to the address, and then to the fixed title.
    const title = query.destination || addressText(position) || 'Shared position';
    return reply.type('text/html').send(placePage(position, title, Number(query.zoom) || 16));
  });
}
