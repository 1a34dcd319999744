import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import type { MapPoint } from './clusters';

/**
 * Creates a converter from records to points that skips invalid positions. It returns the same list
 * until something moves, because a new list means a new cluster index.
 */
export function createToPoints<Item extends { readonly position?: Partial<Position> | null }>(
  getId: (item: Item) => string,
) {
  let previous: readonly MapPoint[] = [];
  return (items: readonly Item[]): readonly MapPoint[] => {
    const points: MapPoint[] = [];
    let isChanged = false;
    for (const item of items) {
      const { position } = item;
      const id = getId(item);
      const known = previous[points.length];
      if (
        known?.id === id &&
        known.position.latitude === position?.latitude &&
        known.position.longitude === position.longitude
      ) {
        points.push(known);
      } else if (isValidPosition(position)) {
        points.push({ id, position });
        isChanged = true;
      }
    }
    if (isChanged || points.length !== previous.length) previous = points;
    return previous;
  };
}
