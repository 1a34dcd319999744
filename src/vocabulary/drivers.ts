/*
 * Describes drivers, their groups and keys, and their current assignment to an object. A driver
 * record nests the assignment and the work state, while groups, memberships and keys refer to
 * drivers by ID. Control flags come from a shared set, from which this code picks the ones that
 * concern drivers.
 */
import type { ValueOf } from '@/core/types';
import { ControlFlags } from './controlFlags';
import * as s from './schema';
import { currentWorkStatePropType } from './workStates';

export const DriverKeyTypes = { IBUTTON: 'IBUTTON', GENERIC: 'GENERIC' } as const;
export type DriverKeyTypes = ValueOf<typeof DriverKeyTypes>;

export const DriverRoles = { CO_DRIVER: 'CO_DRIVER', DRIVER: 'DRIVER', WORKER: 'WORKER' } as const;
export type DriverRoles = ValueOf<typeof DriverRoles>;

export const DriverSources = {
  USER: 'USER',
  IDENTIFICATION_READER: 'IDENTIFICATION_READER',
  TACHOGRAPH: 'TACHOGRAPH',
} as const;
export type DriverSources = ValueOf<typeof DriverSources>;

/** Whether the driver was assigned by a device or by a user. */
export const ObjectDriverAssignmentTypes = { DEVICE: 'DEVICE', MANUAL: 'MANUAL' } as const;
export type ObjectDriverAssignmentTypes = ValueOf<typeof ObjectDriverAssignmentTypes>;

/**
 * Leaves out deletion, which is added separately below. A flag added here is accepted by both the
 * exported list schema and the driver record.
 */
const DRIVER_CONTROL_FLAGS = {
  editDriver: ControlFlags.EDIT_DRIVER,
  activateDriver: ControlFlags.ACTIVATE_DRIVER,
  deactivateDriver: ControlFlags.DEACTIVATE_DRIVER,
  assignObjectManually: ControlFlags.ASSIGN_OBJECT_MANUALLY,
  unassignObjectManually: ControlFlags.UNASSIGN_OBJECT_MANUALLY,
  changeDriverGroupMembership: ControlFlags.CHANGE_DRIVER_GROUP_MEMBERSHIP,
} as const;
/**
 * Accepts the six flags above but not `DELETE_DRIVER`, which only the flags of a full driver
 * record may contain.
 */
export const driverControlFlagsPropType = s.listOf(s.oneOf(DRIVER_CONTROL_FLAGS));

/**
 * Spreads the shared flags so that the two sets cannot drift apart.
 */
const CONTROL_FLAGS = {
  ...DRIVER_CONTROL_FLAGS,
  deleteDriver: ControlFlags.DELETE_DRIVER,
} as const;

/**
 * All four fields are required, so a partial assignment is a mismatch. A driver without any
 * assignment is still valid, because the driver record does not require one.
 */
export const currentDriverObjectAssignmentPropType = s.record({
  driverAssignmentModifyTime: s.required(s.time),
  driverAssignmentType: s.required(s.oneOf(ObjectDriverAssignmentTypes)),
  driverRole: s.required(s.oneOf(DriverRoles)),
  objectId: s.required(s.id),
});
export type CurrentDriverObjectAssignment = s.RecordOf<
  typeof currentDriverObjectAssignmentPropType
>;

/**
 * `source` accepts any text and is not limited to `DriverSources`, so handle values outside that
 * list. Since `driverId` is optional too, check it before using it as a key.
 */
export const driverPropType = s.record({
  active: s.boolean,
  citizenServiceNumber: s.text,
  city: s.text,
  company: s.text,
  controlFlags: s.listOf(s.oneOf(CONTROL_FLAGS)),
  countryCode: s.text,
  description: s.text,
  driverId: s.text,
  email: s.text,
  mobilePhone: s.text,
  name: s.text,
  number: s.text,
  objectAssignment: currentDriverObjectAssignmentPropType,
  pin: s.text,
  privatePhone: s.text,
  source: s.text,
  street: s.text,
  workState: currentWorkStatePropType,
  zip: s.text,
});
export type Driver = s.RecordOf<typeof driverPropType>;

export const createDriverLitePropType = s.record({ userId: s.text });
export type CreateDriverLite = s.RecordOf<typeof createDriverLitePropType>;

/**
 * `drivers` is a list of texts, not of nested driver records.
 */
export const driverGroupPropType = s.record({
  driverGroupId: s.text,
  drivers: s.listOf(s.text),
  name: s.text,
});
export type DriverGroup = s.RecordOf<typeof driverGroupPropType>;

/** A driver's membership of a group. */
export const driverGroupDriversPropType = s.record({
  driverGroupDriverId: s.text,
  driverGroupId: s.text,
  driverId: s.text,
});
export type DriverGroupDriver = s.RecordOf<typeof driverGroupDriversPropType>;

/** A key that identifies a driver to a reader in the vehicle. */
export const driverKeyPropType = s.record({
  driverId: s.text,
  driverKeyId: s.text,
  keyType: s.required(s.object),
  value: s.required(s.text),
});
/**
 * `keyType` is an object, so it cannot be compared directly with the strings in `DriverKeyTypes`.
 */
export type DriverKey = s.RecordOf<typeof driverKeyPropType>;
