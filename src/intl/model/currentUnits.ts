/*
 * Keeps one shared, mutable set of display units and formats, read through the exported `units`
 * object. `configureUnits` overwrites it in place, starting from a metric or imperial preset and
 * then adjusting for locale, fuel efficiency key and number separators. The object's identity
 * stays the same, so a change signals nothing by itself; `configureIntl` notifies consumers
 * afterwards.
 */
import type { NumberSeparators } from '@/platform/locale';
import { DATE_FORMATS, DEFAULT_NUMBER_FORMAT, type NumberFormat } from './formats';
import { AVAILABLE_LOCALES, DEFAULT_LOCALE, type Locale } from './locales';
import {
  distUnit,
  type FuelEfficiencyUnitKey,
  fuelEfficiencyUnit,
  getFuelEfficiencyUnitKeyByLocale,
  isValidFuelEfficiencyUnitKey,
  liquidUnit,
  pressureUnit,
  speedUnit,
  type Unit,
  weightUnit,
} from './units';

interface MeasureUnits {
  distanceLarge: Unit;
  distanceSmall: Unit;
  distanceTiny: Unit;
  liquid: Unit;
  pressure: Unit;
  speed: Unit;
  weight: Unit;
}

export interface Units extends MeasureUnits {
  /** The full date pattern. */
  date: string;
  fuelEfficiency: Unit;
  number: NumberFormat;
}

const METRIC: MeasureUnits = {
  distanceLarge: distUnit.km,
  distanceSmall: distUnit.m,
  distanceTiny: distUnit.m,
  liquid: liquidUnit.l,
  pressure: pressureUnit.bar,
  speed: speedUnit.kmh,
  weight: weightUnit.kg,
};

const IMPERIAL: MeasureUnits = {
  distanceLarge: distUnit.mi,
  distanceSmall: distUnit.yd,
  distanceTiny: distUnit.ft,
  liquid: liquidUnit.galImp,
  pressure: pressureUnit.psi,
  speed: speedUnit.mph,
  weight: weightUnit.lbs,
};

/** The current display units and formats; mutated by `configureUnits`. */
export const units: Units = {
  ...IMPERIAL,
  date: DATE_FORMATS[DEFAULT_LOCALE],
  fuelEfficiency: fuelEfficiencyUnit.mpgUk,
  number: DEFAULT_NUMBER_FORMAT,
};

export interface UnitSettings {
  fuelEfficiencyUnitKey?: FuelEfficiencyUnitKey | null;
  locale: Locale;
  /** The device's number separators, which apply regardless of the app's language. */
  numberFormat?: NumberSeparators;
  useMetricSystem: boolean;
}

export function configureUnits(settings: UnitSettings): void {
  const { fuelEfficiencyUnitKey, locale, numberFormat, useMetricSystem } = settings;
  // Has to come first: it also resets `liquid`, so US gallons set by an earlier call don't survive
  // a change of locale.
  Object.assign(units, useMetricSystem ? METRIC : IMPERIAL);
  if (!useMetricSystem && locale === AVAILABLE_LOCALES.EN_US) units.liquid = liquidUnit.galUs;
  units.date = DATE_FORMATS[locale];
  // A key that passes the check wins over the measuring system; otherwise metric gives 'lPer100km'
  // and imperial depends on the locale.
  units.fuelEfficiency =
    fuelEfficiencyUnit[
      isValidFuelEfficiencyUnitKey(fuelEfficiencyUnitKey)
        ? fuelEfficiencyUnitKey
        : useMetricSystem
          ? 'lPer100km'
          : getFuelEfficiencyUnitKeyByLocale(locale)
    ];
  if (numberFormat) {
    // Builds a new object so that the shared `DEFAULT_NUMBER_FORMAT` stays unmodified while its
    // other fields carry over.
    units.number = {
      ...DEFAULT_NUMBER_FORMAT,
      delimiter: numberFormat.groupingSeparator,
      separator: numberFormat.decimalSeparator,
    };
  }
}
