/*
 * Describes tyre sensor settings and readings. Alarm limits are grouped by severity and reused for
 * low pressure, high pressure and high temperature, and readings are grouped by the wheel they
 * belong to. Wheel codes come from the table in the tires module, so both modules accept the same
 * ones.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';
import { TpmsTireLocations } from './tires';

export const TpmsSensorReceiverTypes = {
  PRIMARY: 'PRIMARY',
  AUXILIARY: 'AUXILIARY',
} as const;
export type TpmsSensorReceiverTypes = ValueOf<typeof TpmsSensorReceiverTypes>;

export const TpmsSensorTypes = {
  BLUETOOTH: 'BLUETOOTH',
  HUF: 'HUF',
  J1939: 'J1939',
  STE: 'STE',
} as const;
export type TpmsSensorTypes = ValueOf<typeof TpmsSensorTypes>;

/**
 * No order between the three numbers is enforced. A low-pressure alarm and a high-pressure alarm
 * share this shape, so the comparison direction depends on the field that holds it.
 */
export const tpmsAlarmConfigurationPropType = s.record({
  catastrophic: s.number,
  critical: s.number,
  warning: s.number,
});
export type TpmsAlarmConfiguration = s.RecordOf<typeof tpmsAlarmConfigurationPropType>;

export const tpmsSensorConfigurationsPropType = s.record({
  objectId: s.text,
  lowPressureAlarm: tpmsAlarmConfigurationPropType,
  highPressureAlarm: tpmsAlarmConfigurationPropType,
  highTemperatureAlarm: tpmsAlarmConfigurationPropType,
  axlePressureDifference: s.number,
  axleTemperatureDifference: s.number,
  dualWheelPressureDifference: s.number,
});
export type TpmsSensorConfigurations = s.RecordOf<typeof tpmsSensorConfigurationsPropType>;

export const tpmsMeasurementPropType = s.record({
  pressure: s.number,
  time: s.time,
});
export type TpmsMeasurement = s.RecordOf<typeof tpmsMeasurementPropType>;

/**
 * The wheel code is called `wheelPosition` here but `wheel` in `tpmsTireLocationPropType`, so the
 * two are not interchangeable.
 */
export const tpmsSensorLocationPropType = s.record({
  axle: s.number,
  wheelPosition: s.oneOf(TpmsTireLocations),
});
export type TpmsSensorLocation = s.RecordOf<typeof tpmsSensorLocationPropType>;

export const tpmsSensorMeasurementsPropType = s.record({
  sensorLocation: tpmsSensorLocationPropType,
  measurements: s.listOf(tpmsMeasurementPropType),
});
export type TpmsSensorMeasurements = s.RecordOf<typeof tpmsSensorMeasurementsPropType>;
