import { isNumber, isValidNumber } from '@/core/numbers';
import { formatPercent } from '@/intl/model/formatNumbers';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { MaybeObject } from './enrichedObject';

export function isTelematicDeviceBatteryLevelPercentageCritical(object: MaybeObject): boolean {
  const level = object?.telematicDeviceBatteryLevelPercentage;
  return isNumber(level) && level <= 10;
}

/** Devices without a battery report 0 %. */
export function formatDeviceBattery(object: MaybeObject): string {
  const level = object?.telematicDeviceBatteryLevelPercentage;
  return isValidNumber(level) ? formatPercent(level) : HTML_ENTITIES.MDASH;
}
