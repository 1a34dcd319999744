import type { Position } from '@/vocabulary/basics';

/** In squared degrees: 0.01 degrees, or about a kilometre. */
const TOLERANCE = 0.0001;
const POINT_LIMIT = 10_000;

/**
 * The index of the position that is farthest from the segment between `first` and `last`, or -1 if
 * all are within the tolerance. The loop calls nothing, because phones have no JIT to inline it.
 */
function findFarthest(positions: readonly Position[], first: number, last: number): number {
  const from = positions[first];
  const to = positions[last];
  if (!from || !to) return -1;
  const { latitude, longitude } = from;
  const dx = to.latitude - latitude;
  const dy = to.longitude - longitude;
  const squaredLength = dx * dx + dy * dy;
  let farthest = -1;
  let maximum = TOLERANCE;
  for (let index = first + 1; index < last; index += 1) {
    const position = positions[index] ?? from;
    let x = position.latitude - latitude;
    let y = position.longitude - longitude;
    const projection = x * dx + y * dy;
    if (projection > 0) {
      const share = projection < squaredLength ? projection / squaredLength : 1;
      x -= share * dx;
      y -= share * dy;
    }
    const distance = x * x + y * y;
    if (distance > maximum) {
      farthest = index;
      maximum = distance;
    }
  }
  return farthest;
}

/** Thins a very long line of valid positions (Douglas-Peucker). A shorter one is returned as is. */
export function simplifyPositions(positions: readonly Position[]): readonly Position[] {
  if (positions.length <= POINT_LIMIT) return positions;
  let first = 0;
  const kept = [first];
  // The ends of the pending ranges, nearest on top. Recursion could overflow the call stack.
  const ends = [positions.length - 1];
  for (let last = ends.pop(); last !== undefined; last = ends.pop()) {
    const farthest = findFarthest(positions, first, last);
    if (farthest >= 0) {
      ends.push(last, farthest);
    } else {
      kept.push(last);
      first = last;
    }
  }
  return kept.flatMap((index) => positions[index] ?? []);
}
