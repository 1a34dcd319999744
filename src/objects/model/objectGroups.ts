/*
 * Tells asset groups from vehicle groups and supplies their names and order. A group without a
 * type belongs to the vehicles, whereas an asset group must say so explicitly. A missing group is
 * neither of the two and has an empty name.
 */
import { compareStrings } from '@/core/comparators';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { type ObjectGroup, ObjectGroupTypes } from '@/vocabulary/objectGroups';

export interface ObjectGroupWithObjects extends ObjectGroup {
  readonly objectIds: readonly string[];
}

/** Client-side pseudo groups that hold the ungrouped objects in lists and filters. */
export const UNASSIGNED_ASSETS_OBJECT_GROUP_ID = 'unassignedAssetsObjectGroupId';
export const UNASSIGNED_VEHICLES_OBJECT_GROUP_ID = 'unassignedVehiclesObjectGroupId';

type MaybeGroup = ObjectGroup | undefined;

export const isAssetGroup = (group: MaybeGroup): boolean =>
  group?.objectGroupType === ObjectGroupTypes.ASSET;
/**
 * The check for undefined is needed: with optional chaining alone, a missing group would fall
 * through to the default type and pass as a vehicle group.
 */
export const isVehicleGroup = (group: MaybeGroup): boolean =>
  group !== undefined &&
  (group.objectGroupType || ObjectGroupTypes.VEHICLE) === ObjectGroupTypes.VEHICLE;

export const getObjectGroupName = (group: MaybeGroup): string => group?.name ?? '';

/**
 * The dash is for display only; `compareObjectGroups` works on the raw names.
 */
export const formatObjectGroupName = (group: MaybeGroup): string =>
  getObjectGroupName(group) || HTML_ENTITIES.MDASH;

/** By name, unnamed groups last. */
export const compareObjectGroups = (a: ObjectGroup, b: ObjectGroup): number =>
  compareStrings(a.name, b.name);
