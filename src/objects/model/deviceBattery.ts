import { isNumber, isValidNumber } from '@/core/numbers';
import { formatPercent } from '@/intl/model/formatNumbers';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { MaybeObject } from './enrichedObject';

export function isTelematicDeviceBatteryLevelPercentageCritical(
  object: MaybeObject,
  threshold = 10,
): boolean {
  const level = object?.telematicDeviceBatteryLevelPercentage;
  return isNumber(level) && level <= threshold;
}

/** Devices without a battery report 0 %. */
export function formatDeviceBattery(
  object: MaybeObject,
  fallback: string = HTML_ENTITIES.MDASH,
): string {
  const level = object?.telematicDeviceBatteryLevelPercentage;
  return isValidNumber(level) ? formatPercent(level) : fallback;
}
