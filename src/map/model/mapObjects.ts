import { compact, type Slots } from '@/core/listFilter';
import type { Records } from '@/core/resource/resourceState';
import type { EnrichedObject } from '@/objects/model/enrichedObject';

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

export const isObjectVisibleOnMap = (
  mapObjects: readonly EnrichedObject[],
  objectId: string,
): boolean => mapObjects.some((object) => object.objectId === objectId);
