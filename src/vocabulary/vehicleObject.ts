import type { ValueOf } from '@/core/types';
import {
  locationDescriptionPropType,
  positionDescriptionPropType,
  positionPropType,
} from './basics';
import { iso3166CountryPropType, iso3166SubdivisionPropType } from './countries';
import { telematicDeviceAccessoryPropType } from './devices';
import { EnergyConsumptionPreferences } from './electricVehicles';
import { fuelTypePropType, ObjectFuelUsages } from './fuel';
import { LogBookModes } from './logbook';
import { objectControlFlagPropType } from './objectControlFlags';
import { ObjectClasses, ObjectColors, ObjectTypes } from './objectTypes';
import * as s from './schema';
import { tripModePropType } from './trips';
import { vehicleGenerationPropType } from './vehicleCatalogue';

/** Whether an object hides its position. */
export const StealthModes = { BUSINESS: 'ACTIVATED', DEACTIVATED: 'DEACTIVATED' } as const;
export type StealthModes = ValueOf<typeof StealthModes>;

export const VehicleUsageType = {
  POOL_CAR: 'POOL_CAR',
  FIXED_DRIVER_CAR: 'FIXED_DRIVER_CAR',
  UNKNOWN: 'UNKNOWN',
} as const;
export type VehicleUsageType = ValueOf<typeof VehicleUsageType>;

/** A vehicle or asset, with the latest data from its devices. */
export const vehicleObjectPropType = s.record({
  averageEnergyConsumption: s.number,
  averageFuelConsumption: s.number,
  color: s.oneOf(ObjectColors),
  controlFlags: objectControlFlagPropType,
  course: s.number,
  customVehicleEnergyConsumption: s.number,
  customVehicleFuelConsumption: s.number,
  destination: s.text,
  destinationPosition: positionPropType,
  energyConsumptionPreference: s.oneOf(EnergyConsumptionPreferences),
  eta: s.time,
  fuelType: fuelTypePropType,
  fuelUsagePreference: s.oneOf(ObjectFuelUsages),
  gearShiftRpm: s.number,
  ignitionOn: s.boolean,
  imageId: s.anyOf(s.id, s.number),
  lastConnectedTachograph: telematicDeviceAccessoryPropType,
  lastGpsTime: s.time,
  lastModified: s.number,
  licensePlate: s.text,
  licensePlateCountryCode: iso3166CountryPropType,
  licensePlateFederalStateCode: iso3166SubdivisionPropType,
  linkDeviceType: s.text,
  locationDescription: locationDescriptionPropType,
  logbookMode: s.oneOf(LogBookModes),
  name: s.text,
  number: s.text,
  objectClass: s.oneOf(ObjectClasses),
  objectId: s.id,
  odometer: s.number,
  position: positionPropType,
  positionAddressId: s.id,
  positionDescription: positionDescriptionPropType,
  speed: s.number,
  speedLimit: s.number,
  standStill: s.boolean,
  standstillMsgTime: s.time,
  stealthMode: s.oneOf(StealthModes),
  stealthModeMsgTime: s.time,
  telematicDeviceBatteryChargingState: s.text,
  telematicDeviceBatteryLevelPercentage: s.number,
  tripMode: tripModePropType,
  type: s.oneOf(ObjectTypes),
  vehicleGeneration: vehicleGenerationPropType,
  vehicleUsageType: s.oneOf(VehicleUsageType),
  vin: s.text,
});
export type VehicleObject = s.RecordOf<typeof vehicleObjectPropType>;

/** `isInactive` is added by the app; the server never sends it. */
export const VehicleObjectModel = {
  AVERAGE_ENERGY_CONSUMPTION: 'averageEnergyConsumption',
  AVERAGE_FUEL_CONSUMPTION: 'averageFuelConsumption',
  COLOR: 'color',
  CONTROL_FLAGS: 'controlFlags',
  COURSE: 'course',
  CUSTOM_VEHICLE_ENERGY_CONSUMPTION: 'customVehicleEnergyConsumption',
  CUSTOM_VEHICLE_FUEL_CONSUMPTION: 'customVehicleFuelConsumption',
  DESTINATION: 'destination',
  DESTINATION_POSITION: 'destinationPosition',
  ENERGY_CONSUMPTION_PREFERENCE: 'energyConsumptionPreference',
  ETA: 'eta',
  FUEL_TYPE: 'fuelType',
  FUEL_USAGE_PREFERENCE: 'fuelUsagePreference',
  GEAR_SHIFT_RPM: 'gearShiftRpm',
  IGNITION_ON: 'ignitionOn',
  IMAGE_ID: 'imageId',
  IS_INACTIVE: 'isInactive',
  LAST_CONNECTED_TACHOGRAPH: 'lastConnectedTachograph',
  LAST_GPS_TIME: 'lastGpsTime',
  LAST_MODIFIED: 'lastModified',
  LICENSE_PLATE: 'licensePlate',
  LICENSE_PLATE_COUNTRY_CODE: 'licensePlateCountryCode',
  LICENSE_PLATE_FEDERAL_STATE_CODE: 'licensePlateFederalStateCode',
  LOCATION_DESCRIPTION: 'locationDescription',
  LOGBOOK_MODE: 'logbookMode',
  NAME: 'name',
  NUMBER: 'number',
  OBJECT_CLASS: 'objectClass',
  OBJECT_ID: 'objectId',
  ODOMETER: 'odometer',
  POSITION: 'position',
  POSITION_ADDRESS_ID: 'positionAddressId',
  POSITION_DESCRIPTION: 'positionDescription',
  POSITION_ORIGIN: 'queueClass',
  SPEED: 'speed',
  SPEED_LIMIT: 'speedLimit',
  STANDSTILL: 'standStill',
  STANDSTILL_MSG_TIME: 'standstillMsgTime',
  STEALTH_MODE: 'stealthMode',
  STEALTH_MODE_MSG_TIME: 'stealthModeMsgTime',
  TELEMATIC_DEVICE_BATTERY_CHARGING_STATE: 'telematicDeviceBatteryChargingState',
  TELEMATIC_DEVICE_BATTERY_LEVEL_PERCENTAGE: 'telematicDeviceBatteryLevelPercentage',
  TRIP_MODE: 'tripMode',
  TYPE: 'type',
  VEHICLE_GENERATION: 'vehicleGeneration',
  VEHICLE_USAGE_TYPE: 'vehicleUsageType',
  VIN: 'vin',
} as const satisfies Record<string, keyof VehicleObject | 'isInactive' | 'queueClass'>;
