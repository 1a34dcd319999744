import type { Records } from '@/core/records';
import { LogBookModes } from '@/vocabulary/logbook';
import { ObjectAvailabilityStatus } from '@/vocabulary/objectAvailability';
import type { ObjectGroup, ObjectGroupObject } from '@/vocabulary/objectGroups';
import type { EnrichedObject } from './enrichedObject';
import {
  type ObjectFilterChoices,
  type ObjectFilterType,
  OBJECT_SMART_FILTER_TYPES as TYPES,
} from './filterChoices';
import { OBJECT_CLASS } from './objectClasses';
import { getObjectClass, getObjectLogbookMode } from './objectGetters';
import {
  isAssetGroup,
  isVehicleGroup,
  UNASSIGNED_ASSETS_OBJECT_GROUP_ID,
  UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
} from './objectGroups';
import {
  isObjectPositionStatusMoving,
  isVehiclePositionStatusParking,
  isVehiclePositionStatusParkingInactive,
} from './positionStatus';

export type ObjectTest = (object: EnrichedObject) => boolean;

/** A set of mutually exclusive toggles: an object matches at most one of them. */
interface Facet {
  readonly types: readonly ObjectFilterType[];
  readonly getType: (object: EnrichedObject) => ObjectFilterType | undefined;
}

function getVehicleStatus(object: EnrichedObject): ObjectFilterType {
  if (isObjectPositionStatusMoving(object)) return TYPES.VEHICLE_STATUS_DRIVING;
  if (isVehiclePositionStatusParking(object)) return TYPES.VEHICLE_STATUS_STANDSTILL_IGN_ON;
  if (isVehiclePositionStatusParkingInactive(object)) {
    return TYPES.VEHICLE_STATUS_STANDSTILL_IGN_OFF;
  }
  return TYPES.VEHICLE_STATUS_INACTIVE;
}

const createFacet = (
  types: Readonly<Record<string, ObjectFilterType>>,
  getValue: (object: EnrichedObject) => string,
): Facet => ({ types: Object.values(types), getType: (object) => types[getValue(object)] });

const createCouplingFacet = (coupled: ObjectFilterType, decoupled: ObjectFilterType): Facet => ({
  types: [coupled, decoupled],
  getType: ({ couplings }) => (couplings.length > 0 ? coupled : decoupled),
});

const VEHICLE_FACETS: readonly Facet[] = [
  {
    types: [
      TYPES.VEHICLE_STATUS_DRIVING,
      TYPES.VEHICLE_STATUS_STANDSTILL_IGN_ON,
      TYPES.VEHICLE_STATUS_STANDSTILL_IGN_OFF,
      TYPES.VEHICLE_STATUS_INACTIVE,
    ],
    getType: getVehicleStatus,
  },
  createFacet(
    {
      [ObjectAvailabilityStatus.AVAILABLE]: TYPES.VEHICLE_AVAILABILITY_AVAILABLE,
      [ObjectAvailabilityStatus.BUSY]: TYPES.VEHICLE_AVAILABILITY_BUSY,
      [ObjectAvailabilityStatus.NOT_AVAILABLE]: TYPES.VEHICLE_AVAILABILITY_NOT_AVAILABLE,
    },
    ({ availabilityStatus }) => availabilityStatus,
  ),
  createCouplingFacet(TYPES.VEHICLE_COUPLING_COUPLED, TYPES.VEHICLE_COUPLING_DECOUPLED),
  createFacet(
    {
      [LogBookModes.BUSINESS]: TYPES.VEHICLE_TRIP_MODE_BUSINESS,
      [LogBookModes.COMMUTE]: TYPES.VEHICLE_TRIP_MODE_COMMUTE,
      [LogBookModes.PRIVATE]: TYPES.VEHICLE_TRIP_MODE_PRIVATE,
    },
    getObjectLogbookMode,
  ),
];

const ASSET_FACETS: readonly Facet[] = [
  {
    types: [TYPES.ASSET_STATUS_MOVING, TYPES.ASSET_STATUS_STANDSTILL],
    getType: (object) =>
      isObjectPositionStatusMoving(object)
        ? TYPES.ASSET_STATUS_MOVING
        : TYPES.ASSET_STATUS_STANDSTILL,
  },
  createFacet(
    {
      [OBJECT_CLASS.EQUIPMENT]: TYPES.ASSET_TYPE_EQUIPMENT,
      [OBJECT_CLASS.MACHINERY]: TYPES.ASSET_TYPE_MACHINERY,
      [OBJECT_CLASS.TRAILER]: TYPES.ASSET_TYPE_TRAILER,
    },
    getObjectClass,
  ),
  createCouplingFacet(TYPES.ASSET_COUPLING_COUPLED, TYPES.ASSET_COUPLING_DECOUPLED),
];

/** The part of the filter that applies to one object class. */
interface ClassFilter {
  readonly isShown: boolean;
  /** Tests membership of the selected groups; `undefined` if none is selected. */
  readonly isMember: ((objectId: string) => boolean) | undefined;
  readonly facets: readonly Facet[];
  /** The facets with at least one toggle on. */
  readonly activeFacets: readonly Facet[];
}

/** The user's selections, precomputed for testing thousands of objects. */
export interface ObjectFilter {
  readonly classes: Readonly<Record<string, ClassFilter>>;
  /** For objects that are neither vehicles nor assets. */
  readonly others: ClassFilter;
  readonly filters: ObjectFilterChoices['filters'];
}

export interface ObjectFilterInputs
  extends Pick<ObjectFilterChoices, 'filters' | 'objectGroupIds' | 'showAssets' | 'showVehicles'> {
  readonly memberships: Records<ObjectGroupObject>;
  readonly objectGroups: Records<ObjectGroup>;
}

const UNASSIGNED_IDS: readonly string[] = [
  UNASSIGNED_ASSETS_OBJECT_GROUP_ID,
  UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
];

export function createObjectFilter({
  filters,
  memberships,
  objectGroupIds,
  objectGroups,
  showAssets,
  showVehicles,
}: ObjectFilterInputs): ObjectFilter {
  const getMembers = (groupIds?: readonly string[]) =>
    new Set(
      Object.values(memberships)
        .filter(({ objectGroupId }) => groupIds?.includes(objectGroupId ?? '') ?? true)
        .map(({ objectId }) => objectId),
    );

  const createIsMember = (
    isGroupOfClass: (group: ObjectGroup | undefined) => boolean,
    unassignedId: string,
  ): ClassFilter['isMember'] => {
    // A real group restricts only its own class, but a pseudo group restricts both.
    const groupIds = objectGroupIds.filter((id) => isGroupOfClass(objectGroups[id]));
    if (groupIds.length === 0 && !objectGroupIds.some((id) => UNASSIGNED_IDS.includes(id))) {
      return undefined;
    }
    const members = getMembers(groupIds);
    if (!objectGroupIds.includes(unassignedId)) return (objectId) => members.has(objectId);
    const grouped = getMembers();
    return (objectId) => members.has(objectId) || !grouped.has(objectId);
  };

  const createClassFilter = (
    isShown: boolean,
    facets: readonly Facet[],
    isMember: ClassFilter['isMember'],
  ): ClassFilter => ({
    isShown,
    isMember,
    facets,
    activeFacets: facets.filter(({ types }) => types.some((type) => filters[type])),
  });

  const assets = createClassFilter(
    showAssets,
    ASSET_FACETS,
    createIsMember(isAssetGroup, UNASSIGNED_ASSETS_OBJECT_GROUP_ID),
  );
  const vehicles = createClassFilter(
    showVehicles,
    VEHICLE_FACETS,
    createIsMember(isVehicleGroup, UNASSIGNED_VEHICLES_OBJECT_GROUP_ID),
  );
  return {
    classes: {
      [OBJECT_CLASS.EQUIPMENT]: assets,
      [OBJECT_CLASS.MACHINERY]: assets,
      [OBJECT_CLASS.TRAILER]: assets,
      [OBJECT_CLASS.VEHICLE]: vehicles,
    },
    others: createClassFilter(
      true,
      [],
      createIsMember(() => false, UNASSIGNED_VEHICLES_OBJECT_GROUP_ID),
    ),
    filters,
  };
}

const getClassFilter = ({ classes, others }: ObjectFilter, object: EnrichedObject): ClassFilter =>
  classes[object.objectClass || OBJECT_CLASS.VEHICLE] ?? others;

const isAdmitted = ({ isMember, isShown }: ClassFilter, { objectId }: EnrichedObject): boolean =>
  isShown && (!isMember || isMember(objectId));

function isChosen({ filters }: ObjectFilter, { getType }: Facet, object: EnrichedObject): boolean {
  const type = getType(object);
  return type !== undefined && filters[type] === true;
}

/** Toggles are combined with OR within a facet, and facets with AND. */
export const createObjectTest =
  (filter: ObjectFilter): ObjectTest =>
  (object) => {
    const classFilter = getClassFilter(filter, object);
    if (!isAdmitted(classFilter, object)) return false;
    const { activeFacets } = classFilter;
    for (let index = 0; index < activeFacets.length; index += 1) {
      if (!isChosen(filter, activeFacets[index] as Facet, object)) return false;
    }
    return true;
  };

export type ObjectCounts = Readonly<Record<ObjectFilterType, number>>;

/** Counts the objects that each toggle adds to the list, or would add if it were on. */
export function countObjectsByType(
  objects: readonly EnrichedObject[],
  filter: ObjectFilter,
): ObjectCounts {
  const counts = Object.fromEntries(Object.values(TYPES).map((type) => [type, 0])) as Record<
    ObjectFilterType,
    number
  >;
  const count = (object: EnrichedObject, { getType }: Facet) => {
    const type = getType(object);
    if (type) counts[type] += 1;
  };
  for (const object of objects) {
    const classFilter = getClassFilter(filter, object);
    if (!isAdmitted(classFilter, object)) continue;
    const isClosed = (facet: Facet) => !isChosen(filter, facet, object);
    const closed = classFilter.activeFacets.find(isClosed);
    // A single toggle can only bring in an object that exactly one facet excludes.
    if (closed && classFilter.activeFacets.findLast(isClosed) !== closed) continue;
    if (closed) count(object, closed);
    else for (const facet of classFilter.facets) count(object, facet);
  }
  return counts;
}
