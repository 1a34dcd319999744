import { compact, type Slots } from '@/core/listFilter';
import type { Records } from '@/core/resource/resourceState';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { isAsset } from '@/objects/model/objectClasses';
import { isValidPosition } from '@/vocabulary/positions';

/** Has no marker of its own: the badge on its vehicle's marker stands for it. */
export const isTowed = (object: EnrichedObject): boolean =>
  object.couplings.length > 0 && isAsset(object);

/**
 * The objects to show on the map. A coupled asset brings its towing vehicle along, even if the
 * filter excludes that vehicle.
 */
export function getMapObjects(
  placedObjects: Slots<EnrichedObject>,
  coupledAssets: Slots<EnrichedObject>,
  objects: Records<EnrichedObject>,
): readonly EnrichedObject[] {
  const partners = new Set(
    compact(
      compact(coupledAssets).flatMap(({ couplings }) =>
        couplings.map(({ objectId }) => objects[objectId]),
      ),
    ),
  );
  const drawn = compact(placedObjects);
  return partners.size > 0
    ? [...drawn.filter((object) => !partners.has(object)), ...partners]
    : drawn;
}

/** The object whose marker stands for `objectId`: for a towed asset, that of its vehicle. */
export function findMarkerObject(
  mapObjects: readonly EnrichedObject[],
  objectId: string,
): EnrichedObject | undefined {
  const find = (id: string | undefined) =>
    id ? mapObjects.find((object) => object.objectId === id) : undefined;
  const object = find(objectId);
  const vehicle = isAsset(object) ? find(object?.couplings[0]?.objectId) : undefined;
  return isValidPosition(vehicle?.position) ? vehicle : object;
}
