import { type GeoPermissibleObjects, geoMercator, geoPath } from 'd3-geo';
import type { Position } from '../world/geometry.ts';
import { roads, type Town, towns } from '../world/region.ts';
import { type Bounds, countriesIn } from './countries.ts';
import { render } from './render.ts';

const SIZE = 256;
/** Draw past the tile's edge, so that labels and lines continue on the next tile. */
const MARGIN = 96;

/** How far a town's streets extend from its centre, in degrees. */
const TOWN_REACH = 0.04;

/** Labelled at lower zoom levels than other towns. */
const CITIES = new Set(['Kiel', 'Hamburg', 'Lübeck', 'Flensburg']);

interface View extends Bounds {
  zoom: number;
  outline(shape: GeoPermissibleObjects): string;
  /** Projects a position to tile pixels. */
  at(position: Position): readonly [left: number, top: number];
}

function viewOf(zoom: number, x: number, y: number): View {
  const world = SIZE * 2 ** zoom;
  const projection = geoMercator()
    .scale(world / (2 * Math.PI))
    .translate([world / 2 - x * SIZE, world / 2 - y * SIZE])
    .precision(0)
    .clipExtent([
      [-MARGIN, -MARGIN],
      [SIZE + MARGIN, SIZE + MARGIN],
    ]);
  const [west = -180, north = 90] = projection.invert?.([-MARGIN, -MARGIN]) ?? [];
  const [east = 180, south = -90] = projection.invert?.([SIZE + MARGIN, SIZE + MARGIN]) ?? [];
  const path = geoPath(projection).digits(1);
  return {
    zoom,
    west,
    east,
    south,
    north,
    outline: (shape) => path(shape) ?? '',
    at: ({ longitude, latitude }) => projection([longitude, latitude]) ?? [0, 0],
  };
}

/** Whether a position is within the bounds, extended by `reach` degrees. */
const isIn = (
  { west, east, south, north }: Bounds,
  { longitude, latitude }: Position,
  reach = 0,
): boolean =>
  longitude > west - reach &&
  longitude < east + reach &&
  latitude > south - reach &&
  latitude < north + reach;

/** Draws roads with a darker outline. */
function drawWays(
  view: View,
  ways: readonly { line: readonly Position[] }[],
  [edge, middle]: readonly [string, string],
  width: number,
): string {
  const outline = ways
    .map(({ line }) => line.map(({ longitude, latitude }) => [longitude, latitude]))
    .map((coordinates) => view.outline({ type: 'LineString', coordinates }))
    .join('');
  return `<g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="${outline}" stroke="${edge}" stroke-width="${width + 1.5}"/>
    <path d="${outline}" stroke="${middle}" stroke-width="${width}"/>
  </g>`;
}

function drawRoads(view: View): string {
  const width = Math.max(1, (view.zoom - 6) * 0.8);
  const major = roads.filter(({ motorway }) => motorway);
  const minor = roads.filter(({ motorway }) => !motorway);
  return (
    drawWays(view, minor, ['#d9b45b', '#fbe7a1'], width) +
    drawWays(view, major, ['#b8713f', '#f0a868'], width + 1)
  );
}

function drawTown(view: View, { position, streets }: Town): string {
  const [left, top] = view.at(position);
  const [, edge] = view.at({ ...position, latitude: position.latitude + 0.0135 });
  const builtUp = `<circle cx="${left}" cy="${top}" r="${top - edge}" fill="#e4ded2"/>`;
  const width = (view.zoom - 6) * 0.8;
  return view.zoom > 11 ? builtUp + drawWays(view, streets, ['#cfc8ba', '#fff'], width) : builtUp;
}

function nameTown(view: View, { name, position }: Town): string {
  if (view.zoom < 8 && !CITIES.has(name)) return '';
  const [left, top] = view.at(position);
  const size = CITIES.has(name) ? 15 : 12;
  return `<text x="${left}" y="${top - 6}" font-size="${size}" fill="#333"
    stroke="#fff" stroke-width="3" paint-order="stroke">${name}</text>`;
}

function signRoads(view: View): string {
  return roads
    .map(({ name, motorway, line }) => {
      const middle = line[Math.floor(line.length / 2)];
      if (!middle || !isIn(view, middle)) return '';
      const [left, top] = view.at(middle);
      const [sign, letters] = motorway ? ['#2f6db5', '#fff'] : ['#e8b93b', '#222'];
      return `<rect x="${left - 16}" y="${top - 7}" width="32" height="14" rx="3" fill="${sign}"/>
        <text x="${left}" y="${top + 4}" font-size="10" fill="${letters}">${name}</text>`;
    })
    .join('');
}

/** Renders a map tile with real coastlines and borders, and the demo's road network. */
export function drawTile(zoom: number, x: number, y: number): Promise<Buffer> {
  const view = viewOf(zoom, x, y);
  const land = countriesIn(view, zoom).map(view.outline).join('');
  const nearTowns = towns.filter(({ position }) => isIn(view, position, TOWN_REACH));
  const layers = [
    `<rect width="${SIZE}" height="${SIZE}" fill="#aad3df"/>`,
    `<path d="${land}" fill="#f4f1e8" stroke="#b9a9c4"/>`,
    ...(zoom > 8 ? nearTowns.map((town) => drawTown(view, town)) : []),
    ...(zoom > 5 ? [drawRoads(view)] : []),
    '<g text-anchor="middle">',
    ...(zoom > 8 ? [signRoads(view)] : []),
    ...(zoom > 5 ? nearTowns.map((town) => nameTown(view, town)) : []),
    '</g>',
  ];
  return render(SIZE, SIZE, layers.join(''));
}
