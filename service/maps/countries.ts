import type { MultiPolygon, Polygon, Position } from 'geojson';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { installed } from './render.ts';

/** A bounding box, in degrees. */
export interface Bounds {
  west: number;
  east: number;
  south: number;
  north: number;
}

interface Shape extends Bounds {
  polygon: Polygon;
}

type Countries = Topology<{ countries: GeometryCollection<object> }>;

function withBounds(coordinates: Position[][]): Shape {
  const bounds = { west: 180, east: -180, south: 90, north: -90 };
  for (const [longitude = 0, latitude = 0] of coordinates[0] ?? []) {
    bounds.west = Math.min(bounds.west, longitude);
    bounds.east = Math.max(bounds.east, longitude);
    bounds.south = Math.min(bounds.south, latitude);
    bounds.north = Math.max(bounds.north, latitude);
  }
  return { ...bounds, polygon: { type: 'Polygon', coordinates } };
}

const isArea = (geometry: { type: string }): geometry is Polygon | MultiPolygon =>
  geometry.type.endsWith('Polygon');

const loaded = new Map<string, readonly Shape[]>();

function load(detail: string): readonly Shape[] {
  const topology: Countries = installed(`world-atlas/countries-${detail}.json`);
  const { features } = feature(topology, topology.objects.countries);
  const shapes = features.flatMap(({ geometry }) => {
    if (!isArea(geometry)) return [];
    const polygons = geometry.type === 'Polygon' ? [geometry.coordinates] : geometry.coordinates;
    return polygons.map(withBounds);
  });
  loaded.set(detail, shapes);
  return shapes;
}

/** The country polygons that intersect the view, with less detail at lower zoom levels. */
export function countriesIn(view: Bounds, zoom: number): Polygon[] {
  const detail = zoom < 4 ? '110m' : zoom < 7 ? '50m' : '10m';
  return (loaded.get(detail) ?? load(detail))
    .filter(
      ({ west, east, south, north }) =>
        zoom < 3 ||
        (west < view.east && east > view.west && south < view.north && north > view.south),
    )
    .map(({ polygon }) => polygon);
}
