import type { Position } from '@/vocabulary/basics';

/** In squared degrees: 0.01 degrees, or about a kilometre. */
const TOLERANCE = 0.0001;
const POINT_LIMIT = 10_000;

/** Consecutive positions lie close together, so most blocks can be ruled out as a whole. */
const BLOCK_SIZE = 16;

/** Returns the squared distance of a position from the segment, in the plane. */
function createMeasure(from: Position, to: Position) {
  const dx = to.latitude - from.latitude;
  const dy = to.longitude - from.longitude;
  const squaredLength = dx * dx + dy * dy;
  return ({ latitude, longitude }: Position = from): number => {
    let x = latitude - from.latitude;
    let y = longitude - from.longitude;
    const projection = x * dx + y * dy;
    if (projection > 0) {
      const share = projection < squaredLength ? projection / squaredLength : 1;
      x -= share * dx;
      y -= share * dy;
    }
    return x * x + y * y;
  };
}

/** For each block, how far its positions are from its first one at most. */
function getRadii(positions: readonly Position[]): number[] {
  const radii: number[] = [];
  for (let start = 0; start < positions.length; start += BLOCK_SIZE) {
    const block = positions.slice(start, start + BLOCK_SIZE);
    let maximum = 0;
    let origin: Position | undefined;
    for (const position of block) {
      origin ??= position;
      const x = position.latitude - origin.latitude;
      const y = position.longitude - origin.longitude;
      const distance = x * x + y * y;
      if (distance > maximum) maximum = distance;
    }
    radii.push(Math.sqrt(maximum));
  }
  return radii;
}

/** The index of the position farthest from the segment, or -1 if all are within the tolerance. */
function findFarthest(
  positions: readonly Position[],
  radii: readonly number[],
  first: number,
  last: number,
): number {
  const from = positions[first];
  const to = positions[last];
  if (!from || !to) return -1;
  const measure = createMeasure(from, to);
  const firstBlock = first - (first % BLOCK_SIZE);

  // A sample sets the distance that a block must be able to reach.
  let sampled = TOLERANCE;
  for (let start = firstBlock + BLOCK_SIZE; start < last; start += BLOCK_SIZE) {
    sampled = Math.max(sampled, measure(positions[start]));
  }
  const bound = Math.sqrt(sampled);

  let farthest = -1;
  let maximum = TOLERANCE;
  for (let start = firstBlock; start < last; start += BLOCK_SIZE) {
    if (Math.sqrt(measure(positions[start])) + (radii[start / BLOCK_SIZE] ?? 0) < bound) continue;
    const end = Math.min(start + BLOCK_SIZE, last);
    for (let index = Math.max(start, first + 1); index < end; index += 1) {
      const distance = measure(positions[index]);
      if (distance > maximum) {
        farthest = index;
        maximum = distance;
      }
    }
  }
  return farthest;
}

/** Thins a very long line of valid positions (Douglas-Peucker). A shorter one is returned as is. */
export function simplifyPositions(positions: readonly Position[]): readonly Position[] {
  if (positions.length <= POINT_LIMIT) return positions;
  const radii = getRadii(positions);
  let first = 0;
  const kept = [first];
  // The ends of the pending ranges, nearest on top. Recursion could overflow the call stack.
  const ends = [positions.length - 1];
  for (let last = ends.pop(); last !== undefined; last = ends.pop()) {
    const farthest = findFarthest(positions, radii, first, last);
    if (farthest >= 0) {
      ends.push(last, farthest);
    } else {
      kept.push(last);
      first = last;
    }
  }
  return kept.flatMap((index) => positions[index] ?? []);
}
