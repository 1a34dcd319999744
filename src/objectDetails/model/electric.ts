/*
 * Turns the raw state of an electric vehicle into display texts, a bar state and a clamped
 * percentage. formatElectricVehicleState is the entry point and calls a helper for each value that
 * needs a decision. Each helper checks its own input, so one bad field leaves the others intact.
 */
import { isPositiveNumber, roundPercent } from '@/core/numbers';
import { isValidString } from '@/core/strings';
import { isValidISO8601 } from '@/core/times';
import { getTimeInMs } from '@/intl/model/dates';
import { formatDuration } from '@/intl/model/formatDurations';
import { formatPercent } from '@/intl/model/formatNumbers';
import { formatDistance } from '@/intl/model/formatQuantities';
import { translate } from '@/intl/model/translate';
import {
  BATTERY_LEVEL_BAR_STATES,
  BATTERY_LEVEL_MIN_THRESHOLD_ALERT,
  type BatteryLevelBarState,
  FUEL_TYPES,
} from '@/objects/model/electricVehicles';
import type { ElectricVehicleStateRecord } from '@/vocabulary/electricVehicles';

/**
 * One usable value is enough, and zero counts as usable: an empty battery is still a reading.
 */
export const hasElectricVehicleState = (state: ElectricVehicleStateRecord): boolean =>
  isPositiveNumber(state.batteryLevel) || isPositiveNumber(state.range);

function getBarState({
  batteryLevel,
  isCharging,
}: ElectricVehicleStateRecord): BatteryLevelBarState {
  const { ALERT, CHARGING, NONE, SUCCESS } = BATTERY_LEVEL_BAR_STATES;
  // Without a usable level there is no bar state, even while the vehicle is charging.
  if (!isPositiveNumber(batteryLevel)) return NONE;
  // Charging is tested before the threshold, so a vehicle at 10% on the charger shows as charging
  // and not as an alert.
  if (isCharging === true) return CHARGING;
  return batteryLevel <= BATTERY_LEVEL_MIN_THRESHOLD_ALERT ? ALERT : SUCCESS;
}

function formatRemainingChargeTime(time: string | null | undefined): string {
  // An invalid time counts as 0 seconds and so ends in the same empty text as a time that has
  // passed.
  const seconds = isValidISO8601(time) ? Math.trunc((getTimeInMs(time) - Date.now()) / 1000) : 0;
  return seconds > 0 ? formatDuration(seconds, ['d', 'h', 'm']) : '';
}

function formatFuelType(fuelType: unknown): string {
  // Any other non-empty fuel type than ELECTRIC reads as a plug-in hybrid.
  if (!isValidString(fuelType)) return '';
  return translate(
    fuelType === FUEL_TYPES.ELECTRIC
      ? 'cvl_electric_battery_ev_vehicle'
      : 'cvl_electric_plug_in_hybrid_ev_vehicle',
  );
}

/** A missing or invalid value becomes an empty string. */
export function formatElectricVehicleState(state: ElectricVehicleStateRecord) {
  // The percentage is clamped, so 150 gives 100 and -5 gives 0. The text below therefore checks
  // the raw level; otherwise a negative one would read 0%.
  const batteryLevelPercent = roundPercent(state.batteryLevel, 0);
  return {
    barState: getBarState(state),
    batteryLevel: isPositiveNumber(state.batteryLevel) ? formatPercent(batteryLevelPercent) : '',
    batteryLevelPercent,
    fuelType: formatFuelType(state.fuelType),
    isCharging: state.isCharging === true,
    range: isPositiveNumber(state.range) ? formatDistance(Math.round(state.range), 100, 0) : '',
    remainingChargingTime: formatRemainingChargeTime(state.estimatedTimeToCharge),
  };
}
