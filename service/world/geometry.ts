export interface Position {
  latitude: number;
  longitude: number;
}

const METRES_PER_DEGREE = 111_320;
const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Metres east and north of `from`. A flat-earth approximation, accurate enough for one region. */
function offset(from: Position, to: Position): { east: number; north: number } {
  const scale = METRES_PER_DEGREE * Math.cos(radians((from.latitude + to.latitude) / 2));
  return {
    east: (to.longitude - from.longitude) * scale,
    north: (to.latitude - from.latitude) * METRES_PER_DEGREE,
  };
}

export function distance(from: Position, to: Position): number {
  const { east, north } = offset(from, to);
  return Math.hypot(east, north);
}

/** Degrees clockwise from north. */
export function bearing(from: Position, to: Position): number {
  const { east, north } = offset(from, to);
  return (Math.round((Math.atan2(east, north) * 180) / Math.PI) + 360) % 360;
}

/** Rounds to about 10 cm, like a GPS receiver. */
const round = (degrees: number): number => Math.round(degrees * 1e6) / 1e6;

export const between = (from: Position, to: Position, share: number): Position => ({
  latitude: round(from.latitude + (to.latitude - from.latitude) * share),
  longitude: round(from.longitude + (to.longitude - from.longitude) * share),
});

export function move(from: Position, degrees: number, metres: number): Position {
  const north = Math.cos(radians(degrees)) * metres;
  const east = Math.sin(radians(degrees)) * metres;
  return {
    latitude: round(from.latitude + north / METRES_PER_DEGREE),
    longitude: round(
      from.longitude + east / (METRES_PER_DEGREE * Math.cos(radians(from.latitude))),
    ),
  };
}

/** A curve between two points that deviates from the straight line by `sway` times its length. */
export function bend(from: Position, to: Position, sway: number, pieces: number): Position[] {
  const heading = bearing(from, to);
  const length = distance(from, to);
  return Array.from({ length: pieces + 1 }, (_, index) => {
    if (index === 0) return from;
    if (index === pieces) return to;
    const share = index / pieces;
    const aside = length * sway * Math.sin(2 * Math.PI * share) * (1.2 - share);
    return move(between(from, to, share), heading + 90, aside);
  });
}
