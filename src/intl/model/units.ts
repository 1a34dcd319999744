/*
 * Holds conversion factors and abbreviation keys for each kind of quantity, and converts values
 * between units. Factors are relative to a base unit with factor 1, so any two units of one table
 * convert through the ratio of their factors. Nothing checks that both units belong to the same
 * table. The locale decides the default unit for fuel efficiency.
 */
import { round } from '@/core/numbers';
import type { ValueOf } from '@/core/types';
import { AVAILABLE_LOCALES, doesLocaleUseMetricSystem } from './locales';

export interface Unit {
  /** Multiplier from the server's unit to this one. */
  factor: number;
  /** -1 for inverse units (distance per volume), where lower consumption is a higher number. */
  exponent?: number;
  /** Translation key of the unit's abbreviation. */
  stringCode: string;
}

/**
 * The values are the keys of fuelEfficiencyUnit, so a new one needs an entry there too.
 */
export const FUEL_EFFICIENCY_UNIT_KEYS = {
  ML_PER_M: 'mlPerM',
  L_PER_100KM: 'lPer100km',
  KM_PER_L: 'kmPerL',
  MPG_US: 'mpgUs',
  MPG_UK: 'mpgUk',
} as const;
export type FuelEfficiencyUnitKey = ValueOf<typeof FUEL_EFFICIENCY_UNIT_KEYS>;

// These factors match the server's, so that the app and the server's reports agree.
export const distUnit = {
  ft: { factor: 3.28080000444614, stringCode: 'rv_distunit_ft' },
  km: { factor: 0.001, stringCode: 'rv_distunit_km' },
  m: { factor: 1, stringCode: 'rv_distunit_m' },
  mi: { factor: 0.0006213711922373339, stringCode: 'rv_distunit_mi' },
  yd: { factor: 1.0936132983377078, stringCode: 'rv_distunit_yd' },
} as const satisfies Record<string, Unit>;

export const speedUnit = {
  kmh: { factor: 1, stringCode: 'rv_kmh' },
  mph: { factor: 0.621371192237334, stringCode: 'rv_mph' },
} as const satisfies Record<string, Unit>;

export const weightUnit = {
  kg: { factor: 1, stringCode: 'rv_unit_kg' },
  lbs: { factor: 2.204622999999986, stringCode: 'rv_unit_lbs' },
} as const satisfies Record<string, Unit>;

/**
 * Both gallons share an abbreviation but differ in size: 10 l is about 2.2 imperial or 2.64 US
 * gallons.
 */
export const liquidUnit = {
  galImp: { factor: 0.21996924829908776, stringCode: 'rv_gal_short' },
  galUs: { factor: 0.26417205263729593, stringCode: 'rv_gal_short' },
  l: { factor: 1, stringCode: 'rv_litre_short' },
} as const satisfies Record<string, Unit>;

/** In the order shown in Settings. */
export const fuelEfficiencyUnit: Readonly<Record<FuelEfficiencyUnitKey, Unit>> = {
  kmPerL: { factor: 1, exponent: -1, stringCode: 'rv_unit_fuelefficiency_kmperl_short' },
  lPer100km: { factor: 100, stringCode: 'rv_unit_fuelefficiency_lper100km_short' },
  mlPerM: { factor: 1, stringCode: 'rv_unit_fuelefficiency_mlperm_short' },
  mpgUk: { factor: 0.35400619, exponent: -1, stringCode: 'rv_unit_fuelefficiency_mpguk_short' },
  mpgUs: { factor: 0.425143707, exponent: -1, stringCode: 'rv_unit_fuelefficiency_mpgus_short' },
};

export const rpmUnit = { rpm: { factor: 1, stringCode: 'rv_rpm' } } as const;

export const pressureUnit = {
  bar: { factor: 1, stringCode: 'rv_unit_bar' },
  psi: { factor: 14.5037738, stringCode: 'rv_unit_psi' },
} as const satisfies Record<string, Unit>;

/**
 * Numeric strings are accepted; other text gives NaN. A value of 0 gives Infinity if just one of
 * the two units is inverse.
 */
export function convert(source: Unit, target: Unit, value: number | string): number {
  const ratio = target.factor / source.factor;
  if (!source.exponent && !target.exponent) return Number(value) * ratio;
  const to = target.exponent || 1;
  // The value is inverted only if exactly one unit is inverse, and the ratio only if the target
  // is. From mlPerM, 0.05 becomes 0.05 * 100 = 5 in lPer100km and 1 / 0.05 = 20 in kmPerL.
  // Converting that 20 to lPer100km gives 1 / 20 * 100 = 5 again.
  return Number(value) ** ((source.exponent || 1) * to) * ratio ** to;
}

/**
 * Checks own properties, so inherited names such as "toString" are rejected.
 */
export const isValidFuelEfficiencyUnitKey = (key: unknown): key is FuelEfficiencyUnitKey =>
  typeof key === 'string' && Object.hasOwn(fuelEfficiencyUnit, key);

/**
 * Values that are not a supported locale count as non-metric and end up with UK miles per gallon,
 * like en-GB.
 */
export function getFuelEfficiencyUnitKeyByLocale(locale: unknown): FuelEfficiencyUnitKey {
  if (doesLocaleUseMetricSystem(locale)) return FUEL_EFFICIENCY_UNIT_KEYS.L_PER_100KM;
  return locale === AVAILABLE_LOCALES.EN_US
    ? FUEL_EFFICIENCY_UNIT_KEYS.MPG_US
    : FUEL_EFFICIENCY_UNIT_KEYS.MPG_UK;
}

/**
 * Rounding makes the round trip lossy: 5 ft becomes 2 m, which converts back to 7 ft.
 */
export const convertFeetToMeters = (value: number | string): number =>
  round(convert(distUnit.ft, distUnit.m, value), 0);

export const convertMetersToFeet = (value: number | string): number =>
  round(convert(distUnit.m, distUnit.ft, value), 0);
