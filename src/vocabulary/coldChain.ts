/*
 * Describes the doors and temperature sensors of refrigerated objects, as current readings, as
 * sensor settings and as history. Current data is grouped per object, with a provider and a list
 * of doors or sensors. History records carry no object ID: door history refers to a `doorId` and
 * temperature history to a `sensorCode`.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const ColdChainApiProvider = { THERMO_KING: 'ThermoKing', CARRIER: 'Carrier' } as const;
export type ColdChainApiProvider = ValueOf<typeof ColdChainApiProvider>;

/**
 * The values are in mixed case, so compare with 'Celsius' rather than 'CELSIUS'.
 */
export const TemperatureUnits = { CELSIUS: 'Celsius', FAHRENHEIT: 'Fahrenheit' } as const;
export type TemperatureUnits = ValueOf<typeof TemperatureUnits>;

export const TemperatureSensorTypes = {
  SUPPLY_AIR: 'SUPPLY_AIR',
  RETURN_AIR: 'RETURN_AIR',
  GENERIC: 'GENERIC',
  ONE_WIRE: 'ONE_WIRE',
} as const;
export type TemperatureSensorTypes = ValueOf<typeof TemperatureSensorTypes>;

export const doorPropType = s.record({
  doorId: s.required(s.text),
  name: s.required(s.text),
  isOpen: s.required(s.boolean),
  dataTimestamp: s.time,
});
export type Door = s.RecordOf<typeof doorPropType>;

export const doorStatusDataPropType = s.record({
  objectId: s.required(s.text),
  provider: s.oneOf(ColdChainApiProvider),
  doors: s.listOf(doorPropType),
});
export type DoorStatusData = s.RecordOf<typeof doorStatusDataPropType>;

/**
 * Unlike in `doorPropType`, `isOpen` may be missing here, so treat an absent value as unknown and
 * not as closed.
 */
export const doorStatusDataHistoryPropType = s.record({
  doorId: s.required(s.text),
  name: s.text,
  isOpen: s.boolean,
  start: s.time,
  end: s.time,
});
export type DoorStatusDataHistory = s.RecordOf<typeof doorStatusDataHistoryPropType>;

/**
 * A sensor can arrive without a `value`; a truthiness test would confuse that with a reading of 0.
 */
export const temperatureSensorPropType = s.record({
  sensorId: s.required(s.text),
  name: s.required(s.text),
  type: s.oneOf(TemperatureSensorTypes),
  value: s.number,
  dataTimestamp: s.time,
  sortIndex: s.number,
});
export type TemperatureSensor = s.RecordOf<typeof temperatureSensorPropType>;

export const temperatureDataPropType = s.record({
  objectId: s.text,
  provider: s.oneOf(ColdChainApiProvider),
  temperatureSensors: s.listOf(temperatureSensorPropType),
});
export type TemperatureData = s.RecordOf<typeof temperatureDataPropType>;

/**
 * Either threshold may be absent, and nothing checks that the lower one is below the upper one.
 */
export const temperatureSensorConfigPropType = s.record({
  sensorConfigId: s.required(s.text),
  sensorCode: s.required(s.text),
  name: s.required(s.text),
  objectId: s.text,
  type: s.oneOf(TemperatureSensorTypes),
  lowerThreshold: s.number,
  upperThreshold: s.number,
  sortIndex: s.number,
});
export type TemperatureSensorConfig = s.RecordOf<typeof temperatureSensorConfigPropType>;

/**
 * The inner lists of `data` have no fixed length, so `[[1, 2], [3]]` passes. `type` and `unit`
 * accept any text and are not limited to the constants above.
 */
export const temperatureSensorDataHistoryPropType = s.record({
  data: s.listOf(s.listOf(s.number)),
  name: s.required(s.text),
  sensorCode: s.required(s.text),
  type: s.required(s.text),
  unit: s.required(s.text),
  visible: s.boolean,
});
export type TemperatureSensorDataHistory = s.RecordOf<typeof temperatureSensorDataHistoryPropType>;
