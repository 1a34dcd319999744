/*
 * Describes the axles, tyres, sensors and tyre issues of an object. The tables come first because
 * the schemas below build their checks from the table values. A tyre record joins its location,
 * sensor, latest known state and issues, while `vehicleTpmsIssuesPropType` collects issues per
 * object without the tyres. An unlisted value in a checked field fails every record that encloses
 * it.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const TpmsAxleTypes = {
  DRIVE: 'DRIVE',
  LIFT: 'LIFT',
  STEER: 'STEER',
  STEER_DRIVE: 'STEER_DRIVE',
  SPARE_TIRE: 'SPARE_TIRE',
  TAG: 'TAG',
  TRAILER: 'TRAILER',
  TRAILER_LIFT: 'TRAILER_LIFT',
  TRAILER_STEER: 'TRAILER_STEER',
} as const;
export type TpmsAxleTypes = ValueOf<typeof TpmsAxleTypes>;

export const TpmsBatteryLevels = {
  NORMAL: 'NORMAL',
  BATTERY_LEVEL_WARNING: 'BATTERY_LEVEL_WARNING',
  BATTERY_LEVEL_CRITICAL: 'BATTERY_LEVEL_CRITICAL',
} as const;
export type TpmsBatteryLevels = ValueOf<typeof TpmsBatteryLevels>;

/**
 * Numeric so that severities can be compared: CRITICAL is 2 and ranks above WARNING at 1. Keep the
 * numbers rising with seriousness.
 */
export const TpmsIssueSeverity = {
  NONE: 0,
  WARNING: 1,
  CRITICAL: 2,
  CATASTROPHIC: 3,
} as const;
export type TpmsIssueSeverity = ValueOf<typeof TpmsIssueSeverity>;

/** Severity names as the API sends them: `NONE` is sent as `NORMAL`. */
export const TpmsIssueSeverityNames = {
  NONE: 'NORMAL',
  WARNING: 'WARNING',
  CRITICAL: 'CRITICAL',
  CATASTROPHIC: 'CATASTROPHIC',
} as const;
/**
 * Going from a name to its number needs the shared key: 'NORMAL' belongs to NONE and so to 0.
 * Indexing `TpmsIssueSeverity` with 'NORMAL' directly gives undefined, although the other three
 * names work.
 */
export type TpmsIssueSeverityNames = ValueOf<typeof TpmsIssueSeverityNames>;

export const TpmsIssueTypes = {
  AXLE_PRESSURE_DIFFERENCE: 'AXLE_PRESSURE_DIFFERENCE',
  AXLE_TEMPERATURE_DIFFERENCE: 'AXLE_TEMPERATURE_DIFFERENCE',
  DEMOUNTED_SENSOR: 'DEMOUNTED_SENSOR',
  DUAL_WHEEL_PRESSURE_DIFFERENCE: 'DUAL_WHEEL_PRESSURE_DIFFERENCE',
  FAULTY_SIGNAL_PRESSURE: 'FAULTY_SIGNAL_PRESSURE',
  FAULTY_SIGNAL_TEMPERATURE: 'FAULTY_SIGNAL_TEMPERATURE',
  HIGH_PRESSURE: 'HIGH_PRESSURE',
  HIGH_TEMPERATURE: 'HIGH_TEMPERATURE',
  MISSING_SENSOR: 'MISSING_SENSOR',
  LOSING_PRESSURE: 'LOSING_PRESSURE',
  LOW_PRESSURE: 'LOW_PRESSURE',
} as const;
export type TpmsIssueTypes = ValueOf<typeof TpmsIssueTypes>;

export const TpmsObjectClasses = {
  EQUIPMENT: 'EQUIPMENT',
  GENERIC: 'GENERIC',
  MACHINERY: 'MACHINERY',
  TRAILER: 'TRAILER',
  VEHICLE: 'VEHICLE',
} as const;
export type TpmsObjectClasses = ValueOf<typeof TpmsObjectClasses>;

export const TpmsReceiverTypes = {
  BLUETOOTH: 'BLUETOOTH',
  CAN: 'CAN',
  HUF: 'HUF',
  STE_MASTER: 'STE_MASTER',
  STE_SLAVE: 'STE_SLAVE',
} as const;
export type TpmsReceiverTypes = ValueOf<typeof TpmsReceiverTypes>;

/**
 * These codes identify a wheel only within one axle, so a full location also needs the axle
 * number.
 */
export const TpmsTireLocations = {
  L1: 'L1',
  L2: 'L2',
  L3: 'L3',
  L4: 'L4',
  ST: 'ST',
  R1: 'R1',
  R2: 'R2',
  R3: 'R3',
  R4: 'R4',
} as const;
export type TpmsTireLocations = ValueOf<typeof TpmsTireLocations>;

export const TpmsTirePatterns = {
  ALL_SEASON: 'ALL_SEASON',
  SUMMER: 'SUMMER',
  WINTER: 'WINTER',
  LIGHT_MEDIUM_TRUCK: 'LIGHT_MEDIUM_TRUCK',
  PASSENGER: 'PASSENGER',
  PERFORMANCE: 'PERFORMANCE',
  TOURING: 'TOURING',
} as const;
export type TpmsTirePatterns = ValueOf<typeof TpmsTirePatterns>;

/**
 * `wheelCount` is not checked against the wheel codes, nor `axleNo` against the position of the
 * axle in the chassis list.
 */
export const tpmsAxlePropType = s.record({
  axleNo: s.number,
  recommendedPressure: s.number,
  type: s.oneOf(TpmsAxleTypes),
  wheelCount: s.number,
});
export type TpmsAxle = s.RecordOf<typeof tpmsAxlePropType>;

/**
 * The axle list may be null, and its order is not validated, so look an axle up by `axleNo` rather
 * than by index.
 */
export const tpmsChassisPropType = s.record({
  axles: s.listOf(tpmsAxlePropType),
  objectClass: s.oneOf(TpmsObjectClasses),
  objectId: s.text,
});
export type TpmsChassis = s.RecordOf<typeof tpmsChassisPropType>;

export const tpmsTireLocationPropType = s.record({
  axle: s.number,
  wheel: s.oneOf(TpmsTireLocations),
});
export type TpmsTireLocation = s.RecordOf<typeof tpmsTireLocationPropType>;

/**
 * Pressure comes both as measured and normalized, and either can be missing. No units are recorded
 * in this schema.
 */
export const tpmsSensorStatePropType = s.record({
  batteryStatus: s.oneOf(TpmsBatteryLevels),
  normalizedPressure: s.number,
  pressure: s.number,
  receiverType: s.oneOf(TpmsReceiverTypes),
  temperature: s.number,
  time: s.time,
});
export type TpmsSensorState = s.RecordOf<typeof tpmsSensorStatePropType>;

/**
 * One issue can cover several wheels of an axle: axle 2 with positions ['L1', 'L2'] is valid. A
 * null position inside the list is rejected.
 */
export const tpmsTireIssuePropType = s.record({
  axle: s.number,
  positions: s.listOf(s.oneOf(TpmsTireLocations)),
  severity: s.oneOf(TpmsIssueSeverityNames),
  time: s.time,
  type: s.oneOf(TpmsIssueTypes),
});
export type TpmsTireIssue = s.RecordOf<typeof tpmsTireIssuePropType>;

export const tpmsSensorPropType = s.record({ serialNo: s.text });
export type TpmsSensor = s.RecordOf<typeof tpmsSensorPropType>;

/**
 * `type` is the tyre pattern, not the axle or sensor type. `sensor`, `sensorId` and `state` are
 * independently optional, so a tyre can have a sensor id without any reading.
 */
export const tpmsTirePropType = s.record({
  issues: s.listOf(tpmsTireIssuePropType),
  location: tpmsTireLocationPropType,
  objectId: s.text,
  sensor: tpmsSensorPropType,
  sensorAssignmentTime: s.time,
  sensorId: s.text,
  state: tpmsSensorStatePropType,
  tireId: s.text,
  modelId: s.text,
  type: s.oneOf(TpmsTirePatterns),
});
export type TpmsTire = s.RecordOf<typeof tpmsTirePropType>;

/** The tyre issues of one object. */
export const vehicleTpmsIssuesPropType = s.record({
  issueCount: s.number,
  issues: s.listOf(tpmsTireIssuePropType),
  objectId: s.required(s.text),
  topSeverity: s.text,
});
/**
 * `topSeverity` is unchecked text, unlike the severity of each issue, so a lookup by it can miss.
 * Nothing ties `issueCount` to the length of `issues`.
 */
export type VehicleTpmsIssues = s.RecordOf<typeof vehicleTpmsIssuesPropType>;
