import { hasObjectViewTpmsDataControlFlag } from '@/account/model/recordRights';
import { formatLocationOrFallbackToShortPosition } from '@/addresses/model/formatPlace';
import { isEqual } from '@/core/records';
import type { Records } from '@/core/resource/resourceState';
import type { Driver } from '@/vocabulary/drivers';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import type { CouplingPartner, CouplingPartners } from './couplings';
import type { EnrichedObject } from './enrichedObject';
import { isObjectInactive } from './inactivity';
import type { ObjectAvailability } from './objectAvailability';
import { isAsset } from './objectClasses';
import { createObjectLabel } from './objectLabel';
import { getTopSeverity, type ObjectTireIssues, TPMS_NO_ISSUES } from './tireIssues';

export interface EnrichmentInputs {
  readonly objects: Records<VehicleObject>;

  /** What other records tell of single objects, by their ids. */
  readonly availabilities: Records<ObjectAvailability>;
  readonly couplings: CouplingPartners;
  readonly drivers: Records<Driver>;
  readonly tireIssues: Records<ObjectTireIssues>;

  /** The text of a known address: a new function when texts read differently from now on. */
  readonly formatKnownAddress: (addressId: string | null | undefined) => string;
  /** Without the right to assets there are none. */
  readonly hasAssets: boolean;
  /** Who has not reported since then is inactive, in milliseconds. */
  readonly inactivityLimit: number;
}

const NO_COUPLINGS: readonly CouplingPartner[] = [];

const enrich = (
  objectId: string,
  object: VehicleObject,
  {
    inactivityLimit,
    availabilities,
    couplings,
    drivers,
    formatKnownAddress,
    tireIssues,
  }: EnrichmentInputs,
): EnrichedObject => ({
  ...object,
  availabilityStatus: availabilities[objectId]?.availabilityStatus ?? '',
  couplings: couplings[objectId] ?? NO_COUPLINGS,
  driverId: drivers[objectId]?.driverId ?? undefined,
  driverName: drivers[objectId]?.name ?? undefined,
  isInactive: isObjectInactive(object, inactivityLimit),
  label: createObjectLabel(object),
  objectId,
  place:
    formatKnownAddress(object.positionAddressId) ||
    formatLocationOrFallbackToShortPosition(object.locationDescription, object.positionDescription),
  topSeverity: hasObjectViewTpmsDataControlFlag(object)
    ? getTopSeverity(tireIssues[objectId])
    : TPMS_NO_ISSUES,
});

/** Makes the question whether anything but its own record and the time has changed for an object. */
function createIsTouched(before: EnrichmentInputs | undefined, now: EnrichmentInputs) {
  if (before?.formatKnownAddress !== now.formatKnownAddress) return () => true;
  const companions = (['availabilities', 'couplings', 'drivers', 'tireIssues'] as const).filter(
    (name) => before[name] !== now[name],
  );
  if (companions.length === 0) return () => false;
  return (id: string) => companions.some((name) => before[name][id] !== now[name][id]);
}

/**
 * Makes the function that lays everything the app shows of its objects onto their records. It runs
 * with every change of a large fleet, so it works out only what a change concerns: all other records
 * stay the same, and so does the whole result when nothing that it shows has changed.
 */
export function createEnrichObjects() {
  let last: EnrichmentInputs | undefined;
  let result: Records<EnrichedObject> = {};
  let count = 0;

  return (inputs: EnrichmentInputs): Records<EnrichedObject> => {
    const { hasAssets, inactivityLimit, objects } = inputs;
    const isTouched = createIsTouched(last, inputs);
    const isLater = last?.inactivityLimit !== inactivityLimit;
    const lastObjects = last?.objects ?? {};
    last = inputs;

    const enrichedObjects: Record<string, EnrichedObject> = {};
    let newCount = 0;
    let hasChanged = false;
    for (const id in objects) {
      const object = objects[id];
      if (!object || (!hasAssets && isAsset(object))) continue;
      const previous = result[id];
      let enriched = previous;
      if (
        !enriched ||
        object !== lastObjects[id] ||
        isTouched(id) ||
        (isLater && isObjectInactive(object, inactivityLimit) !== enriched.isInactive)
      ) {
        enriched = enrich(id, object, inputs);
        // What has changed around it may be nothing that anybody shows.
        if (previous && object === lastObjects[id] && isEqual(previous, enriched))
          enriched = previous;
        hasChanged ||= enriched !== previous;
      }
      enrichedObjects[id] = enriched;
      newCount += 1;
    }
    if (hasChanged || newCount !== count) result = enrichedObjects;
    count = newCount;
    return result;
  };
}
