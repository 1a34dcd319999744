/*
 * Lists the fuel types and the figures a vehicle's fuel consumption can be taken from. The fuel
 * types come with a ready schema for use as a field; the consumption choices have none here, so a
 * schema that needs them has to wrap the constant in `s.oneOf`.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const FuelTypes = {
  PETROL: 'PETROL',
  DIESEL: 'DIESEL',
  HYBRID_PETROL: 'HYBRID_PETROL',
  HYBRID_DIESEL: 'HYBRID_DIESEL',
  LPG: 'LPG',
  ELECTRIC: 'ELECTRIC',
  LNG: 'LNG',
  CNG: 'CNG',
  HYDROGEN: 'HYDROGEN',
  UNKNOWN: 'UNKNOWN',
} as const;
export type FuelTypes = ValueOf<typeof FuelTypes>;
export const fuelTypePropType = s.oneOf(FuelTypes);

/** Which figure to use as a vehicle's fuel consumption. */
export const ObjectFuelUsages = {
  AVERAGE_VEHICLE_FUEL_CONSUMPTION: 'AVERAGE_VEHICLE_FUEL_CONSUMPTION',
  CUSTOM_FLEET_FUEL_CONSUMPTION: 'CUSTOM_FLEET_FUEL_CONSUMPTION',
  CUSTOM_VEHICLE_FUEL_CONSUMPTION: 'CUSTOM_VEHICLE_FUEL_CONSUMPTION',
} as const;
export type ObjectFuelUsages = ValueOf<typeof ObjectFuelUsages>;
