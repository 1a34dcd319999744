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

/** A measured value as the service sends it; some records hold it as text. */
export type Quantity = number | string | null | undefined;

type UnitFormat = Partial<NumberFormat> & Pick<NumberFormat, 'precision'>;
const DEFAULT_FORMAT: UnitFormat = { precision: 2 };

/** The value in the target unit, without the unit's name. */
export function getFormattedUnit(
  value: Quantity,
  source: Unit,
  target: Unit,
  format = DEFAULT_FORMAT,
): string {
  if (!isString(value) && !isNumber(value)) return '';
  return formatNumber(convert(source, target, value), format);
}

/** The value in the target unit with the unit's name. */
export function getFormattedUnitString(
  value: Quantity,
  source: Unit,
  target: Unit,
  format = DEFAULT_FORMAT,
): string {
  const text = getFormattedUnit(value, source, target, format);
  return text && `${text} ${lookUp(target.stringCode)}`;
}

/** Metres; above the threshold in the large unit. */
export const formatDistance = (value: Quantity, threshold = 100, precision = 2): string =>
  getFormattedUnitString(
    value,
    distUnit.m,
    Number(value) > threshold ? units.distanceLarge : units.distanceSmall,
    { precision },
  );

/** Metres in the smallest unit, for heights and radii. */
export const formatDistanceTiny = (value: Quantity, precision = 2): string =>
  getFormattedUnitString(value, distUnit.m, units.distanceTiny, { precision });

/** Kilometres per hour. */
export const formatSpeed = (value: Quantity): string =>
  getFormattedUnitString(value, speedUnit.kmh, units.speed, { precision: 0 });

/** Millilitres per metre. */
export const formatFuelEfficiency = (value: Quantity): string =>
  getFormattedUnitString(value, fuelEfficiencyUnit.mlPerM, units.fuelEfficiency);

/** Litres. */
export const formatLiquid = (value: Quantity): string =>
  getFormattedUnitString(value, liquidUnit.l, units.liquid);

export const formatMilliliters = (value: unknown): string =>
  isNumber(value) ? formatLiquid(value / 1000) : '';

/** Kilograms. */
export const formatWeight = (value: Quantity): string =>
  getFormattedUnitString(value, weightUnit.kg, units.weight);

/** Bar. */
export const formatPressure = (value: Quantity): string =>
  getFormattedUnitString(value, pressureUnit.bar, units.pressure, {
    precision: 1,
    strip_insignificant_zeros: false,
  });

/** Revolutions per minute. */
export const formatRpm = (value: Quantity): string =>
  getFormattedUnitString(value, rpmUnit.rpm, rpmUnit.rpm);
