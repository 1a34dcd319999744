/*
 * Describes cameras, the events they record and the actions users take on those events. Each group
 * of allowed values is an `as const` object paired with a type of the same name, so one import
 * serves both as value and as type. The record schemas check fields against these constants, and
 * the record types are derived from the schemas, so a field is added or changed in the schema
 * alone. Views nest inside cameras, while events refer to their camera by `cameraId`.
 */
import type { ValueOf } from '@/core/types';
import {
  locationDescriptionPropType,
  positionDescriptionPropType,
  positionPropType,
} from './basics';
import * as s from './schema';

export const CameraStatus = {
  ONLINE: 'ONLINE',
  OFFLINE: 'OFFLINE',
  STANDBY: 'STANDBY',
  UNKNOWN: 'UNKNOWN',
} as const;
export type CameraStatus = ValueOf<typeof CameraStatus>;

export const CameraViewsTypes = {
  FRONT: 'FRONT',
  DRIVER: 'DRIVER',
  AUXILIARY: 'AUXILIARY',
} as const;
export type CameraViewsTypes = ValueOf<typeof CameraViewsTypes>;

/**
 * The value contains a space, whereas `LinkDeviceType.ORB70` is 'ORB70', so the two never compare
 * equal.
 */
export const CameraModels = {
  ORB_70: 'ORB 70',
} as const;
export type CameraModels = ValueOf<typeof CameraModels>;

export const CameraOperationModes = {
  PRIMARY: 'PRIMARY',
  SECONDARY: 'SECONDARY',
} as const;
export type CameraOperationModes = ValueOf<typeof CameraOperationModes>;

/**
 * Key and value differ for kilometres: `KMH` holds 'KPH', so using the value as a key, as in
 * `CameraSpeedUnits['KPH']`, finds nothing.
 */
export const CameraSpeedUnits = {
  KMH: 'KPH',
  MPH: 'MPH',
} as const;
export type CameraSpeedUnits = ValueOf<typeof CameraSpeedUnits>;

export const CameraEventAvailability = {
  AVAILABLE: 'AVAILABLE',
  PENDING: 'PENDING',
} as const;
export type CameraEventAvailability = ValueOf<typeof CameraEventAvailability>;

/**
 * An event's `videoAvailability` is checked against these five states, not against the two in
 * `CameraEventAvailability`.
 */
export const CameraEventVideoAvailability = {
  AVAILABLE: 'AVAILABLE',
  PENDING: 'PENDING',
  UNAVAILABLE: 'UNAVAILABLE',
  REQUESTED: 'REQUESTED',
  REQUESTABLE: 'REQUESTABLE',
} as const;
export type CameraEventVideoAvailability = ValueOf<typeof CameraEventVideoAvailability>;

export const CameraEventType = {
  DRIVER_DISTRACTED: 'DRIVER_DISTRACTED',
  DRIVER_DROWSY: 'DRIVER_DROWSY',
  DRIVER_EATING: 'DRIVER_EATING',
  DRIVER_MOBILE_PHONE: 'DRIVER_MOBILE_PHONE',
  DRIVER_SEATBELT: 'DRIVER_SEATBELT',
  DRIVER_SMOKING: 'DRIVER_SMOKING',
  DRIVING_CRASH: 'DRIVING_CRASH',
  DRIVING_HARSH_TURN_LEFT: 'DRIVING_HARSH_TURN_LEFT',
  DRIVING_HARSH_TURN_RIGHT: 'DRIVING_HARSH_TURN_RIGHT',
  DRIVING_HARSH_BRAKING: 'DRIVING_HARSH_BRAKING',
  REQUESTED_SOS: 'REQUESTED_SOS',
  REQUESTED_VIDEO: 'REQUESTED_VIDEO',
  DRIVING_TAILGATING: 'DRIVING_TAILGATING',
} as const;
export type CameraEventType = ValueOf<typeof CameraEventType>;

export const CameraEventUserAccessActions = {
  CREATE: 'CREATE',
  VIEW: 'VIEW',
  RESOLVE: 'RESOLVE',
  DOWNLOAD: 'DOWNLOAD',
} as const;
export type CameraEventUserAccessActions = ValueOf<typeof CameraEventUserAccessActions>;

export const cameraViewPropType = s.record({
  cameraViewId: s.text,
  name: s.text,
  type: s.oneOf(CameraViewsTypes),
});
export type CameraView = s.RecordOf<typeof cameraViewPropType>;

/**
 * `status` is required, so a camera whose state cannot be told has to carry 'UNKNOWN'; leaving the
 * field out is a mismatch. `details` may be absent, so read the model name and firmware version
 * with that in mind.
 */
export const cameraPropType = s.record({
  cameraId: s.required(s.text),
  cameraViews: s.listOf(cameraViewPropType),
  driverId: s.text,
  imei: s.required(s.text),
  objectId: s.text,
  serialNumber: s.required(s.text),
  status: s.required(s.oneOf(CameraStatus)),
  details: s.record({ modelName: s.oneOf(CameraModels), firmwareVersion: s.text }),
  operationMode: s.oneOf(CameraOperationModes),
});
export type Camera = s.RecordOf<typeof cameraPropType>;

/**
 * No field is required at this level, but `position` has required parts: an event without a
 * position passes, while one with a latitude and no longitude does not.
 */
export const cameraEventPropType = s.record({
  cameraId: s.text,
  eventId: s.text,
  gForce: s.number,
  location: s.record({
    locationDescription: locationDescriptionPropType,
    position: positionPropType,
    positionDescription: positionDescriptionPropType,
  }),
  objectId: s.text,
  roadSpeedLimit: s.number,
  severity: s.number,
  speed: s.number,
  thumbnails: s.listOf(s.record({ cameraViewId: s.text, url: s.text })),
  time: s.time,
  type: s.oneOf(CameraEventType),
  videoAvailability: s.oneOf(CameraEventVideoAvailability),
});
export type CameraEvent = s.RecordOf<typeof cameraEventPropType>;

export const cameraEventUserAccessPropType = s.record({
  action: s.oneOf(CameraEventUserAccessActions),
  eventId: s.text,
  eventUserAccessId: s.text,
  time: s.time,
  userId: s.text,
});
export type CameraEventUserAccess = s.RecordOf<typeof cameraEventUserAccessPropType>;
