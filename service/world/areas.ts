import { encloses, gap, memoize, nearestOn, type Point, project } from '../maps/plane.ts';
import { bend, distance, move, type Position } from './geometry.ts';
import type { Drive } from './history.ts';
import { townNamed, type Waypoint } from './region.ts';
import type { Unit } from './world.ts';

interface Area {
  areaId: string;
  name: string;
  /** In the form that the API uses. */
  areaDefinition: object;
  contains(point: Point): boolean;
}

const middleOf = (town: string): Position => townNamed(town).position;

/** The length of a metre at that place in the map's projection. */
const scaleAt = ({ latitude }: Position): number => 1 / Math.cos((latitude * Math.PI) / 180);

function circle(position: Position, radius: number) {
  const centre = project(position);
  const reach = radius * scaleAt(position);
  return {
    areaDefinition: { type: 'CIRCLE', position, radius },
    contains: (point: Point) => gap(centre, point) <= reach,
  };
}

function polygon(type: string, centre: Position, radius: number, corners: number) {
  const positionNodes = Array.from({ length: corners }, (_, index) =>
    move(centre, 45 + (index * 360) / corners, radius),
  );
  const ring = positionNodes.map(project);
  return {
    areaDefinition: { type, positionNodes },
    contains: (point: Point) => encloses(ring, point),
  };
}

function corridor(from: Position, to: Position, width: number) {
  const positionNodes = bend(from, to, 0.08, 8);
  const line = positionNodes.map(project);
  const reach = (width / 2) * scaleAt(from);
  return {
    areaDefinition: { type: 'CORRIDOR', width, positionNodes },
    contains: (point: Point) => nearestOn(line, point).distance <= reach,
  };
}

/** One of each shape. */
export const AREAS: readonly Area[] = [
  { areaId: 'r1', name: 'Hafen Kiel', ...circle(middleOf('Kiel'), 1800) },
  {
    areaId: 'r2',
    name: 'Umweltzone Hamburg',
    ...polygon('POLYGON', middleOf('Hamburg'), 5000, 7),
  },
  {
    areaId: 'r3',
    name: 'Gewerbepark Neumünster',
    ...polygon('RECTANGLE', middleOf('Neumünster'), 1500, 4),
  },
  {
    areaId: 'r4',
    name: 'Trasse Lübeck–Eutin',
    ...corridor(middleOf('Lübeck'), middleOf('Eutin'), 800),
  },
];

const findAreas = memoize((position: Position) => {
  const point = project(position);
  return AREAS.filter((area) => area.contains(point));
});

/** Where a route enters and leaves the areas. */
const findBorders = memoize((way: readonly Waypoint[]) => {
  const borders: { area: Area; isEntry: boolean; travelled: number }[] = [];
  let travelled = 0;
  let last = way[0]?.position;
  for (const { position } of way) {
    if (!last) break;
    travelled += distance(last, position);
    const [before, after] = [findAreas(last), findAreas(position)];
    for (const area of before) {
      if (!after.includes(area)) borders.push({ area, isEntry: false, travelled });
    }
    for (const area of after) {
      if (!before.includes(area)) borders.push({ area, isEntry: true, travelled });
    }
    last = position;
  }
  return borders;
});

/** A vehicle enters or leaves an area. */
export interface Crossing {
  unit: Unit;
  area: Area;
  isEntry: boolean;
  time: number;
}

export const crossingsOn = (unit: Unit, drive: Drive): Crossing[] =>
  findBorders(drive.way).map(({ area, isEntry, travelled }) => ({
    unit,
    area,
    isEntry,
    time: drive.startTime + (travelled / drive.length) * (drive.endTime - drive.startTime),
  }));
