import { isInteger, isValidNumber } from '@/core/numbers';
import { isString } from '@/core/strings';
import { isValidISO8601 } from '@/core/times';
import { formatDateOnly } from '@/intl/model/formatDates';
import { formatPercent } from '@/intl/model/formatNumbers';
import { formatLiquid } from '@/intl/model/formatQuantities';
import type { VehicleObjectDetails } from '@/vocabulary/vehicleObjectDetails';

/** Responses are not validated, so a field may hold any type. */
export const toTrimmedString = (value: unknown): string => (isString(value) ? value.trim() : '');

/** "45% (270 l)". Zero means that the tank has no sensor. */
export function formatFuelLevel({ fuelLevel, fuelLevelPercentage }: VehicleObjectDetails): string {
  if (!isInteger(fuelLevelPercentage) && !isInteger(fuelLevel)) return '';
  const share = isValidNumber(fuelLevelPercentage) ? formatPercent(fuelLevelPercentage) : '';
  const volume = isValidNumber(fuelLevel) ? formatLiquid(fuelLevel) : '';
  return share && volume ? `${share} (${volume})` : share || volume;
}

/** The field is free text; only ISO dates are localised. A year alone would pass as milliseconds. */
export function formatRegistrationDate(details: VehicleObjectDetails | undefined): string {
  const date = toTrimmedString(details?.registrationDate);
  return isValidISO8601(date) && /\D/.test(date) ? formatDateOnly(date) : date;
}
