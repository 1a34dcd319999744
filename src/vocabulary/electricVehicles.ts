/*
 * Describes the battery and charging state of electric vehicles, whether other vehicles could be
 * electrified, and the settings behind consumption figures. State records are tied to a vehicle by
 * `objectId`. Settings exist for the account, the user and the vehicle, and only the vehicle's
 * settings carry a preference that says which consumption figure applies.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

/** `estimatedTimeToCharge` is the time at which the battery will be full, not a duration. */
export const electricVehicleStatePropType = s.record({
  batteryLevel: s.number,
  estimatedTimeToCharge: s.time,
  fuelType: s.text,
  isCharging: s.boolean,
  lastModified: s.time,
  objectId: s.id,
  range: s.number,
});
export type ElectricVehicleStateRecord = s.RecordOf<typeof electricVehicleStatePropType>;

/**
 * Names the fields of the state record for code that refers to them by key. `satisfies` makes the
 * compiler reject a value that isn't a field of the record, so renaming a schema field fails here
 * until the constant follows. It doesn't check the other direction: a new schema field that is
 * left out here raises no error.
 */
export const ElectricVehicleState = {
  BATTERY_LEVEL: 'batteryLevel',
  ESTIMATED_TIME_TO_CHARGE: 'estimatedTimeToCharge',
  FUEL_TYPE: 'fuelType',
  IS_CHARGING: 'isCharging',
  LAST_MODIFIED: 'lastModified',
  OBJECT_ID: 'objectId',
  RANGE: 'range',
} as const satisfies Record<string, keyof ElectricVehicleStateRecord>;

export const ElectrifiableVehicleStates = {
  ELECTRIFIABLE: 'ELECTRIFIABLE',
  ELECTRIFIED: 'ELECTRIFIED',
  UNELECTRIFIABLE: 'UNELECTRIFIABLE',
} as const;
export type ElectrifiableVehicleStates = ValueOf<typeof ElectrifiableVehicleStates>;

/** Whether an object could be, or has been, replaced by an electric vehicle. */
export const electrifiableVehicleStatePropType = s.record({
  objectId: s.required(s.id),
  state: s.oneOf(ElectrifiableVehicleStates),
});
export type ElectrifiableVehicleState = s.RecordOf<typeof electrifiableVehicleStatePropType>;

/** Which figure to use as an electric vehicle's consumption. */
export const EnergyConsumptionPreferences = {
  AVERAGE_VEHICLE_ENERGY_CONSUMPTION: 'AVERAGE_VEHICLE_ENERGY_CONSUMPTION',
  CUSTOM_FLEET_ENERGY_CONSUMPTION: 'CUSTOM_FLEET_ENERGY_CONSUMPTION',
  CUSTOM_VEHICLE_ENERGY_CONSUMPTION: 'CUSTOM_VEHICLE_ENERGY_CONSUMPTION',
} as const;
export type EnergyConsumptionPreferences = ValueOf<typeof EnergyConsumptionPreferences>;

export const electricAccountSettingsPropType = s.record({
  averageEnergyConsumption: s.number,
  energyEfficiencyUnit: s.text,
});
export type ElectricAccountSettings = s.RecordOf<typeof electricAccountSettingsPropType>;

export const electricUserSettingsPropType = s.record({ energyEfficiencyUnit: s.text });
export type ElectricUserSettings = s.RecordOf<typeof electricUserSettingsPropType>;

/**
 * The preference can name a fleet figure that this record doesn't hold, so a reader needs another
 * source for that case. The other two choices have a matching number here, but neither number is
 * required, even when the preference points to it.
 */
export const electricVehicleSettingsPropType = s.record({
  averageEnergyConsumption: s.number,
  customVehicleEnergyConsumption: s.number,
  energyConsumptionPreference: s.oneOf(EnergyConsumptionPreferences),
  objectId: s.required(s.text),
});
export type ElectricVehicleSettings = s.RecordOf<typeof electricVehicleSettingsPropType>;
