import { convertFeetToMeters, convertMetersToFeet } from '@/intl/model/units';
import { ADDRESS_EDIT_MAX_RADIUS } from './addresses';

const MIN_RADIUS = 1;
/** "1.500", "1,500", "1 500", "1’500" or, with the Arabic separator, "1\u066c500". */
const THOUSANDS = /^\s*([1-9]\d*)[.,\s'’\u066c](\d{3})\s*$/;
const LEADING_NUMBER = /^\s*\+?\d+(\.\d+)?/;

const fromMeters = (meters: number, useMetricSystem: boolean): number =>
  useMetricSystem ? meters : convertMetersToFeet(meters);

/** In the user's unit. */
export const getRadiusLimits = (useMetricSystem: boolean) => ({
  max: fromMeters(ADDRESS_EDIT_MAX_RADIUS, useMetricSystem),
  min: fromMeters(MIN_RADIUS, useMetricSystem),
});

/** What the radius field shows: typed text as it is, stored metres in the user's unit. */
export const getLocalizedRadius = (
  radius: number | string | null | undefined,
  useMetricSystem: boolean,
): string =>
  typeof radius === 'number' ? String(fromMeters(radius, useMetricSystem)) : (radius ?? '');

/** Reading stops at the first character that is not part of a number: "120,5" is 120. */
const parseRadius = (text: string): number =>
  Number(LEADING_NUMBER.exec(text.replace(THOUSANDS, '$1$2'))?.[0]);

export function isValidRadius(text: string, useMetricSystem: boolean): boolean {
  const { max, min } = getRadiusLimits(useMetricSystem);
  const radius = Math.trunc(parseRadius(text));
  return radius >= min && radius <= max;
}

/** Converts a valid radius as typed. */
export function toMeters(text: string, useMetricSystem: boolean): number {
  const radius = parseRadius(text);
  return Math.min(useMetricSystem ? radius : convertFeetToMeters(radius), ADDRESS_EDIT_MAX_RADIUS);
}
