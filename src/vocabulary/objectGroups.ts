/*
 * Describes groups of objects and the membership records that link objects to them. A group
 * doesn't list its members; they are found through records that pair an `objectGroupId` with an
 * `objectId` and have an id of their own.
 */
import type { ValueOf } from '@/core/types';
import { ObjectGroupControlFlags } from './objectControlFlags';
import * as s from './schema';

/** A group without a type is a vehicle group. */
export const ObjectGroupTypes = { ASSET: 'ASSET', VEHICLE: 'VEHICLE' } as const;
export type ObjectGroupTypes = ValueOf<typeof ObjectGroupTypes>;

/**
 * Taken out by name so that the shorthand object in the schema below holds this one flag; the
 * group flags for editing and deleting are not among the values listed there.
 */
const { EDIT_EVENT_FORWARDING_CONFIG_GROUP } = ObjectGroupControlFlags;

export const objectGroupPropType = s.record({
  name: s.text,
  objectGroupId: s.id,
  objectGroupType: s.oneOf(ObjectGroupTypes),
  controlFlags: s.listOf(s.oneOf({ EDIT_EVENT_FORWARDING_CONFIG_GROUP })),
});
export type ObjectGroup = s.RecordOf<typeof objectGroupPropType>;

/**
 * The compiler rejects a value here that isn't a field of `ObjectGroup`, but it doesn't notice a
 * field that is missing.
 */
export const ObjectGroupModel = {
  NAME: 'name',
  OBJECT_GROUP_ID: 'objectGroupId',
  OBJECT_GROUP_TYPE: 'objectGroupType',
  CONTROL_FLAGS: 'controlFlags',
} as const satisfies Record<string, keyof ObjectGroup>;

/** An object's membership of a group. */
export const objectGroupObjectsPropType = s.record({
  objectGroupId: s.id,
  objectGroupObjectId: s.id,
  objectId: s.id,
});
export type ObjectGroupObject = s.RecordOf<typeof objectGroupObjectsPropType>;
