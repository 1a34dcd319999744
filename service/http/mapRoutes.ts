import type { FastifyInstance } from 'fastify';
import { HttpError } from '../core/httpError.ts';
import { render } from '../maps/render.ts';
import { chargingStations, findAddress, findPlaces, nearestPlace } from '../maps/search.ts';
import { STREET_VIEW_PAGE } from '../maps/streetViewPage.ts';
import type { Position } from '../world/geometry.ts';

function parsePosition(text = ''): Position {
  const [latitude = Number.NaN, longitude = Number.NaN] = text.split(',').map(Number.parseFloat);
  if (!Number.isFinite(latitude + longitude)) throw new HttpError(400, `"${text}" is no position.`);
  return { latitude, longitude };
}

const toResponse = <Name extends string, Result>(name: Name, results: Result[]) => ({
  summary: { numResults: results.length },
  [name]: results,
});

interface Tile {
  Params: { z: string; x: string; y: string };
}
interface Search {
  Params: { text: string };
  Querystring: { limit?: string; language?: string; topLeft?: string; btmRight?: string };
}

const MAX_CACHED_TILES = 3000;

/** Loads the renderer lazily, because only tiles need it and it would slow down startup. */
const draw = async ({ z, x, y }: Tile['Params']): Promise<Buffer> => {
  const { drawTile } = await import('../maps/drawTile.ts');
  return drawTile(Number(z), Number(x), Number(y));
};

/** Stand-ins for the third-party map services: tiles, search, charging stations and street view. */
export function mapRoutes(app: FastifyInstance): void {
  const tiles = new Map<string, Promise<Buffer>>();
  let noIncidents: Promise<Buffer> | undefined;

  app.get<Tile>('/map/1/tile/basic/main/:z/:x/:y.png', async ({ params }, reply) => {
    const name = `${params.z}/${params.x}/${params.y}`;
    const tile = tiles.get(name) ?? draw(params);
    if (tiles.size > MAX_CACHED_TILES) tiles.clear();
    tiles.set(name, tile);
    reply.type('image/png').header('cache-control', 'max-age=3600');
    return tile;
  });

  app.get('/traffic/map/4/tile/incidents/s3/:z/:x/:y.png', async (_request, reply) => {
    noIncidents ??= render(256, 256, '');
    reply.type('image/png');
    return noIncidents;
  });

  app.get<Search>('/search/2/geocode/:text.json', ({ params, query }) =>
    toResponse(
      'results',
      findPlaces(params.text, Number(query.limit ?? 10), query.language ?? 'en-GB'),
    ),
  );

  app.get<Search>('/search/2/reverseGeocode/:text.json', ({ params, query }) => {
    const position = parsePosition(params.text);
    const text = `${position.latitude},${position.longitude}`;
    const addresses = findAddress(position, query.language ?? 'en-GB');
    return toResponse(
      'addresses',
      addresses.map((address) => ({ position: text, address })),
    );
  });

  app.get<Search>('/search/2/poiSearch/:text.json', ({ query }) =>
    toResponse(
      'results',
      chargingStations(
        parsePosition(query.topLeft),
        parsePosition(query.btmRight),
        Number(query.limit ?? 10),
      ),
    ),
  );

  app.get<{ Querystring: { location?: string } }>('/maps/api/streetview/metadata', ({ query }) => ({
    status: nearestPlace(parsePosition(query.location)) ? 'OK' : 'ZERO_RESULTS',
  }));

  app.get('/maps/embed/v1/streetview', (_request, reply) =>
    reply.type('text/html').send(STREET_VIEW_PAGE),
  );
}
