import { hasObjectViewTpmsDataControlFlag } from '@/account/model/recordPermissions';
import { compact } from '@/core/listFilter';
import { isEqual, type Records } from '@/core/records';
import type { Driver } from '@/vocabulary/drivers';
import type { ObjectAvailability } from '@/vocabulary/objectAvailability';
import type { VehicleTpmsIssues } from '@/vocabulary/tires';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import type { CouplingPartner, CouplingPartners } from './couplings';
import type { EnrichedObject, ObjectAdditions } from './enrichedObject';
import { isObjectInactive } from './inactivity';
import { isAsset } from './objectClasses';
import { createObjectLabel } from './objectLabel';
import { getTopSeverity, TPMS_NO_ISSUES } from './tireIssues';

export interface EnrichmentInputs {
  readonly objects: Records<VehicleObject>;

  /** Related records, by object id. */
  readonly availabilities: Records<ObjectAvailability>;
  readonly couplings: CouplingPartners;
  readonly drivers: Records<Driver>;
  readonly tireIssues: Records<VehicleTpmsIssues>;

  /** Its identity changes whenever its output may change. */
  readonly formatKnownAddress: (addressId: string | null | undefined) => string;
  /** Assets are left out without this permission. */
  readonly hasAssets: boolean;
  /** Objects that have not reported since this time are inactive. */
  readonly inactivityLimit: string;
}

/** The objects that the user may see, by id and in response order. */
export interface Fleet {
  readonly byId: Records<EnrichedObject>;
  readonly list: readonly EnrichedObject[];
}

const hasObjectId = (object: VehicleObject): object is VehicleObject & { objectId: string } =>
  typeof object.objectId === 'string' && object.objectId !== '';

const NO_COUPLINGS: readonly CouplingPartner[] = [];

/**
 * All that an object's additions depend on, besides its own record and the time. In a large fleet
 * most drivers change every minute, but hardly ever in these fields.
 */
function getSources(objectId: string, inputs: EnrichmentInputs) {
  const driver = inputs.drivers[objectId];
  return {
    availabilityStatus: inputs.availabilities[objectId]?.availabilityStatus,
    couplings: inputs.couplings[objectId],
    driverId: driver?.driverId,
    driverName: driver?.name,
    formatKnownAddress: inputs.formatKnownAddress,
    hasAssets: inputs.hasAssets,
    issues: inputs.tireIssues[objectId],
  };
}
type Sources = ReturnType<typeof getSources>;

function areSourcesSame(a: Sources, b: Sources): boolean {
  for (const key in a) if (a[key as keyof Sources] !== b[key as keyof Sources]) return false;
  return true;
}

/** Computes the derived fields. Pass `former` to reuse its label. */
function getAdditions(
  object: VehicleObject,
  sources: Sources,
  inactivityLimit: string,
  former: ObjectAdditions | undefined,
): ObjectAdditions {
  const { driverName, issues } = sources;
  return {
    availabilityStatus: sources.availabilityStatus ?? '',
    couplings: sources.couplings ?? NO_COUPLINGS,
    driverId: sources.driverId ?? undefined,
    driverName: (typeof driverName === 'string' && driverName.trim()) || undefined,
    isInactive: isObjectInactive(object, inactivityLimit),
    knownAddress: sources.formatKnownAddress(object.positionAddressId),
    label: former?.label ?? createObjectLabel(object),
    topSeverity:
      issues && hasObjectViewTpmsDataControlFlag(object) ? getTopSeverity(issues) : TPMS_NO_ISSUES,
  };
}

const hasAdditions = (object: EnrichedObject, additions: ObjectAdditions): boolean => {
  for (const key in additions) {
    const name = key as keyof ObjectAdditions;
    if (object[name] !== additions[name] && !isEqual(object[name], additions[name])) return false;
  }
  return true;
};

const areRelatedInputsSame = (a: EnrichmentInputs | undefined, b: EnrichmentInputs): boolean =>
  a !== undefined &&
  (Object.keys(b) as (keyof EnrichmentInputs)[]).every(
    (name) => name === 'objects' || name === 'inactivityLimit' || a[name] === b[name],
  );

/**
 * Creates the function that adds derived fields to the object records. It runs on every update of a
 * large fleet, so it is incremental: unaffected records keep their identity, and so does the whole
 * fleet if nothing visible has changed.
 */
export function createEnrichObjects() {
  let last: EnrichmentInputs | undefined;
  let records: readonly VehicleObject[] = [];
  /** Parallel to `records`; `undefined` for an asset that the user may not see. */
  let enriched: readonly (EnrichedObject | undefined)[] = [];
  let fleet: Fleet = { byId: {}, list: [] };

  return (inputs: EnrichmentInputs): Fleet => {
    const [former, previousRecords, previousEnriched] = [last, records, enriched];
    const isRestSame = areRelatedInputsSame(former, inputs);

    // The limit moves every minute, but hardly any object crosses it.
    const isLimitSame = former?.inactivityLimit === inputs.inactivityLimit;
    const keepsActivity = (object: EnrichedObject | undefined) =>
      !object || object.isInactive === isObjectInactive(object, inputs.inactivityLimit);

    const keepsSources = ({ objectId }: VehicleObject) =>
      former !== undefined &&
      areSourcesSame(getSources(objectId ?? '', former), getSources(objectId ?? '', inputs));

    const enrich = (object: VehicleObject): EnrichedObject | undefined => {
      if (!hasObjectId(object) || (!inputs.hasAssets && isAsset(object))) return undefined;
      const { objectId } = object;
      const previous = former?.objects[objectId] === object ? fleet.byId[objectId] : undefined;
      const sources = getSources(objectId, inputs);
      const additions = getAdditions(object, sources, inputs.inactivityLimit, previous);
      if (previous && hasAdditions(previous, additions)) return previous;
      return { ...object, ...additions };
    };

    last = inputs;
    records = Object.values(inputs.objects);
    const changed: EnrichedObject[] = [];
    let areSameIds = records.length === previousRecords.length;
    const slots = previousEnriched.slice(0, records.length);
    for (let index = 0; index < records.length; index += 1) {
      const object = records[index] as VehicleObject;
      const isSame = object === previousRecords[index] && (isRestSame || keepsSources(object));
      if (isSame && (isLimitSame || keepsActivity(previousEnriched[index]))) continue;
      const previous = previousEnriched[index];
      const next = enrich(object);
      if (next?.objectId !== previous?.objectId) areSameIds = false;
      if (areSameIds && next && next !== previous) changed.push(next);
      slots[index] = next;
    }
    enriched = slots;
    if (changed.length > 0 || !areSameIds) {
      const list = compact(slots);
      // Copying the index is much faster than rebuilding it.
      const byId: Record<string, EnrichedObject> = areSameIds ? { ...fleet.byId } : {};
      for (const object of areSameIds ? changed : list) byId[object.objectId] = object;
      fleet = { byId, list };
    }
    return fleet;
  };
}
