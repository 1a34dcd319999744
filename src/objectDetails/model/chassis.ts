/*
 * Yields the usable axle records of a chassis, or an empty list if axles is not an array.
 */
import { isRecord } from '@/core/records';
import type { TpmsAxle, TpmsChassis } from '@/vocabulary/tires';

export const getChassiAxles = (chassis: TpmsChassis | undefined): readonly TpmsAxle[] =>
  Array.isArray(chassis?.axles) ? chassis.axles.filter(isRecord) : [];
