import type { ScreenProps } from '@/navigation/model/params';
import type { MaybeObject } from '@/objects/model/enrichedObject';
import { shouldHideObjectDestination } from '@/objects/model/stealth';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';

/** `undefined` if the destination is hidden or has no valid position. */
export const getShownDestinationPosition = (object: MaybeObject): Position | undefined =>
  !shouldHideObjectDestination(object) && isValidPosition(object?.destinationPosition)
    ? object.destinationPosition
    : undefined;

/** The place that was asked for, or everything if that place is missing. */
export function getFitToPositions(
  fitTo: ScreenProps<'objectPositionMap'>['fitTo'],
  object: MaybeObject,
  trackPositions: readonly Position[] = [],
): readonly Position[] {
  const destination = getShownDestinationPosition(object);
  const position = object?.position;
  if (fitTo === 'objectDestinationPosition' && destination) return [destination];
  if (fitTo === 'objectPosition' && isValidPosition(position)) return [position];
  return [destination, ...trackPositions, position].filter(isValidPosition);
}
