import type { Places } from '@/core/listFilter';
import type { Records } from '@/core/resource/resourceState';
import type { EnrichedObject } from '@/objects/model/enrichedObject';

const isThere = (object: EnrichedObject | undefined) => object !== undefined;

/** What the map draws: coupled assets bring along what pulls them, also if the filter leaves that out. */
export function getMapObjects(
  placedObjects: Places<EnrichedObject>,
  coupledAssets: Places<EnrichedObject>,
  objects: Records<EnrichedObject>,
): readonly EnrichedObject[] {
  const partners = new Set(
    coupledAssets
      .filter(isThere)
      .flatMap(({ couplings }) => couplings.map(({ objectId }) => objects[objectId]))
      .filter(isThere),
  );
  const drawn = placedObjects.filter(isThere);
  return partners.size > 0
    ? [...drawn.filter((object) => !partners.has(object)), ...partners]
    : drawn;
}

export const isObjectVisibleOnMap = (
  mapObjects: readonly EnrichedObject[],
  objectId: string,
): boolean => mapObjects.some((object) => object.objectId === objectId);
