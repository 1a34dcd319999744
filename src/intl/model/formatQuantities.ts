import { isNumber } from '@/core/numbers';
import { isString } from '@/core/strings';
import { units } from './currentUnits';
import { lookUp } from './dictionary';
import { formatNumber } from './formatNumbers';
import type { NumberFormat } from './formats';
import {
  convert,
  distUnit,
  fuelEfficiencyUnit,
  liquidUnit,
  pressureUnit,
  rpmUnit,
  speedUnit,
  type Unit,
  weightUnit,
} from './units';

/** A measurement from the server; some records send it as a string. */
export type Quantity = number | string | null | undefined;

type UnitFormat = Partial<NumberFormat> & Pick<NumberFormat, 'precision'>;
const DEFAULT_FORMAT: UnitFormat = { precision: 2 };

/** Converts and formats a value, without the unit label. */
function getFormattedUnit(
  value: Quantity,
  source: Unit,
  target: Unit,
  format = DEFAULT_FORMAT,
): string {
  if (!isString(value) && !isNumber(value)) return '';
  return formatNumber(convert(source, target, value), format);
}

/** Converts and formats a value, with the unit label. */
function getFormattedUnitString(
  value: Quantity,
  source: Unit,
  target: Unit,
  format = DEFAULT_FORMAT,
): string {
  const text = getFormattedUnit(value, source, target, format);
  return text && `${text} ${lookUp(target.stringCode)}`;
}

/** Takes metres. Values above `threshold` are shown in km or miles. */
export const formatDistance = (value: Quantity, threshold = 100, precision = 2): string =>
  getFormattedUnitString(
    value,
    distUnit.m,
    Number(value) > threshold ? units.distanceLarge : units.distanceSmall,
    { precision },
  );

/** Takes metres and shows metres or feet, for heights and radii. */
export const formatDistanceTiny = (value: Quantity, precision = 2): string =>
  getFormattedUnitString(value, distUnit.m, units.distanceTiny, { precision });

/** Takes km/h. */
export const formatSpeed = (value: Quantity): string =>
  getFormattedUnitString(value, speedUnit.kmh, units.speed, { precision: 0 });

/** Takes millilitres per metre. */
export const formatFuelEfficiency = (value: Quantity): string =>
  getFormattedUnitString(value, fuelEfficiencyUnit.mlPerM, units.fuelEfficiency);

/** Takes litres. */
export const formatLiquid = (value: Quantity): string =>
  getFormattedUnitString(value, liquidUnit.l, units.liquid);

export const formatMilliliters = (value: unknown): string =>
  isNumber(value) ? formatLiquid(value / 1000) : '';

/** Takes kilograms. */
export const formatWeight = (value: Quantity): string =>
  getFormattedUnitString(value, weightUnit.kg, units.weight);

/** Takes bar. */
export const formatPressure = (value: Quantity): string =>
  getFormattedUnitString(value, pressureUnit.bar, units.pressure, {
    precision: 1,
    strip_insignificant_zeros: false,
  });

export const formatRpm = (value: Quantity): string =>
  getFormattedUnitString(value, rpmUnit.rpm, rpmUnit.rpm);
