import { compact, type Slots } from '@/core/listFilter';
import type { Records } from '@/core/records';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { isAsset } from '@/objects/model/objectClasses';
import { isValidObjectPosition } from '@/objects/model/objectGetters';

export const isTowed = (object: EnrichedObject): boolean =>
  object.couplings.length > 0 && isAsset(object);

/**
 * The objects that get a marker. The badge on its vehicle's marker stands for a towed asset, even if
 * the filter excludes that vehicle. If the vehicle is not on the map, the asset gets its own marker.
 */
export function getMapObjects(
  placedObjects: Slots<EnrichedObject>,
  towedAssets: Slots<EnrichedObject>,
  objects: Records<EnrichedObject>,
): readonly EnrichedObject[] {
  const vehicles = new Set<EnrichedObject>();
  const hidden = new Set<EnrichedObject>();
  for (const asset of compact(towedAssets)) {
    for (const { objectId } of asset.couplings) {
      const vehicle = objects[objectId];
      if (!vehicle || !isValidObjectPosition(vehicle)) continue;
      vehicles.add(vehicle);
      hidden.add(asset);
    }
  }
  const drawn = compact(placedObjects);
  return vehicles.size > 0
    ? [...drawn.filter((object) => !vehicles.has(object) && !hidden.has(object)), ...vehicles]
    : drawn;
}

/** The object whose marker stands for `objectId`: for a towed asset, usually that of its vehicle. */
export const findMarkerObject = (
  mapObjects: readonly EnrichedObject[],
  objectId: string,
): EnrichedObject | undefined =>
  mapObjects.find((object) => object.objectId === objectId) ??
  mapObjects.find(
    (object) =>
      object.couplings.some((partner) => partner.objectId === objectId) && !isAsset(object),
  );
