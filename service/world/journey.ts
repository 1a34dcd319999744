import { HOUR } from '../core/clock.ts';
import { memoize } from '../maps/plane.ts';
import { bearing, between, distance, type Position } from './geometry.ts';
import { findWay, type Place, type Waypoint } from './region.ts';

/** A planned door-to-door drive. */
export interface Journey<Stop extends Place = Place> {
  from: Stop;
  to: Stop;
  way: readonly Waypoint[];
  /** Metres. */
  length: number;
  startTime: number;
  endTime: number;
}

export interface Moment {
  position: Position;
  course: number;
  /** km/h */
  speed: number;
  /** The road and its town, or '' away from the region's roads. */
  description: string;
}

/** In metres. A longer one leads straight to a place outside the region. */
const LONGEST_LEG = 3000;

/** The average speed including stops, in metres per millisecond. */
const PACE = 62_000 / HOUR;

/** The vehicles drive between the same places again and again. */
const routesFrom = memoize((from: Place) =>
  memoize((to: Place) => {
    const way = findWay(from, to);
    const length = way.reduce(
      (sum, point, index) => sum + distance((way[index - 1] ?? point).position, point.position),
      0,
    );
    return { way, length, duration: Math.round(length / PACE) };
  }),
);

/** In milliseconds. */
export const durationBetween = (from: Place, to: Place): number => routesFrom(from)(to).duration;

export function planJourney<Stop extends Place>(
  from: Stop,
  to: Stop,
  startTime: number,
): Journey<Stop> {
  const { way, length, duration } = routesFrom(from)(to);
  return { from, to, way, length, startTime, endTime: startTime + duration };
}

/** The position, course and speed after `travelled` metres. */
export function locate(journey: Journey, travelled: number): Moment {
  let left = travelled;
  for (const [index, next] of journey.way.entries()) {
    const last = journey.way[index - 1];
    if (!last) continue;
    const length = distance(last.position, next.position);
    if (left < length) {
      const { limit, description } = length > LONGEST_LEG ? { limit: 80, description: '' } : next;
      return {
        position: between(last.position, next.position, left / length),
        course: bearing(last.position, next.position),
        speed: Math.round(limit * (0.85 + 0.1 * Math.sin(travelled / 1700))),
        description,
      };
    }
    left -= length;
  }
  const { position, street, town } = journey.to;
  return { position, course: 0, speed: 0, description: `${street.name}, ${town.zip} ${town.name}` };
}

export const travelledAt = (journey: Journey, time: number): number =>
  Math.min(journey.length, Math.max(0, (time - journey.startTime) * PACE));
