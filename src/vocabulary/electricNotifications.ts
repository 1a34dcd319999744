/*
 * Holds the settings of two electric vehicle notifications, charging failed and low battery, for
 * an account and for a single vehicle. The account schema requires both blocks, while the vehicle
 * schema requires only `objectId` and has a flag for each block that says whether it is
 * overridden. Both levels reuse the same two block schemas, so a change to a block reaches the
 * account and the vehicles alike.
 */
import * as s from './schema';

export const electricNotificationsChargingFailedConfigPropType = s.record({
  enabled: s.required(s.boolean),
  eventLevel: s.required(s.text),
});
export type ElectricNotificationsChargingFailedConfig = s.RecordOf<
  typeof electricNotificationsChargingFailedConfigPropType
>;

/**
 * `batteryThreshold` is required together with the other two fields, so a low battery block can't
 * be switched on or off without also stating a threshold.
 */
export const electricNotificationsLowBatteryConfigPropType = s.record({
  batteryThreshold: s.required(s.number),
  enabled: s.required(s.boolean),
  eventLevel: s.required(s.text),
});
export type ElectricNotificationsLowBatteryConfig = s.RecordOf<
  typeof electricNotificationsLowBatteryConfigPropType
>;

export const electricNotificationsAccountConfigPropType = s.record({
  chargingFailed: s.required(electricNotificationsChargingFailedConfigPropType),
  lowBattery: s.required(electricNotificationsLowBatteryConfigPropType),
});
export type ElectricNotificationsAccountConfig = s.RecordOf<
  typeof electricNotificationsAccountConfigPropType
>;

/** A vehicle's overrides of the account's configuration. */
export const electricNotificationsVehicleConfigPropType = s.record({
  chargingFailed: electricNotificationsChargingFailedConfigPropType,
  isChargingFailedOverridden: s.boolean,
  isLowBatteryOverridden: s.boolean,
  lowBattery: electricNotificationsLowBatteryConfigPropType,
  objectId: s.required(s.text),
});
export type ElectricNotificationsVehicleConfig = s.RecordOf<
  typeof electricNotificationsVehicleConfigPropType
>;
