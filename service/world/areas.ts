/*
 * Defines four demo areas in northern Germany and works out where and when a drive crosses their
 * borders. Each area pairs the definition for the API with its own `contains` test, so the two
 * must describe the same shape and change together. `crossingsOn` takes the borders from
 * `findBorders`, which knows only distances along a route, and turns them into times for one
 * drive.
 */
import { encloses, memoize, nearestOn, project } from '../maps/plane.ts';
import { bend, distance, move, type Position } from './geometry.ts';
import { townNamed, type Waypoint } from './region.ts';
import type { Drive, Unit } from './world.ts';

interface Area {
  areaId: string;
  name: string;
  /** In the form that the API uses. */
  areaDefinition: object;
  contains(position: Position): boolean;
}

const middleOf = (town: string): Position => townNamed(town).position;

/**
 * The corners lie `radius` metres from the centre, the first at 45 degrees. Four corners are thus
 * at 45, 135, 225 and 315 degrees, which makes an upright square; a radius of 1500 gives sides of
 * about 2121 metres.
 */
function polygon(type: string, centre: Position, radius: number, corners: number) {
  const positionNodes = Array.from({ length: corners }, (_, index) =>
    move(centre, 45 + (index * 360) / corners, radius),
  );
  const ring = positionNodes.map(project);
  return {
    areaDefinition: { type, positionNodes },
    contains: (position: Position) => encloses(ring, project(position)),
  };
}

const HARBOUR = middleOf('Kiel');
const ROUTE = bend(middleOf('Lübeck'), middleOf('Eutin'), 0.08, 8);

/** One of each shape. */
export const AREAS: readonly Area[] = [
  {
    areaId: 'r1',
    name: 'Hafen Kiel',
    areaDefinition: { type: 'CIRCLE', position: HARBOUR, radius: 1800 },
    contains: (position) => distance(HARBOUR, position) <= 1800,
  },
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
    areaDefinition: { type: 'CORRIDOR', width: 800, positionNodes: ROUTE },
    // The projection stretches a metre to 1.7.
    contains: (position) => nearestOn(ROUTE.map(project), project(position)).distance <= 400 * 1.7,
  },
];

const areasAt = memoize((position: Position) => AREAS.filter((area) => area.contains(position)));

/** Where a route enters and leaves the areas. */
const findBorders = memoize((way: readonly Waypoint[]) => {
  let travelled = 0;
  return way.flatMap(({ position }, index) => {
    // The first waypoint is compared with itself, so a route that begins inside an area has no
    // entry there.
    const last = way[index - 1]?.position ?? position;
    travelled += distance(last, position);
    const [before, after] = [areasAt(last), areasAt(position)];
    // A border counts at the first waypoint beyond it, and `travelled` is the distance to that
    // waypoint.
    return AREAS.filter((area) => before.includes(area) !== after.includes(area)).map((area) => ({
      area,
      isEntry: after.includes(area),
      travelled,
    }));
  });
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
