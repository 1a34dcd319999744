import type { SortKey } from '@/core/ranking';
import { getRdtViolation } from './drivingTimes';
import type { EnhancedDriver } from './enhanceDrivers';
import { getRdtInfringements, getSeverity } from './infringements';

/** Each puts the drivers who need attention first, and those without data last. */
const SORT_KEYS: Readonly<Record<string, SortKey<EnhancedDriver>>> = {
  label: ({ name }) => name,
  rdtInfringement: ({ rdt }) => rdt && -getSeverity(getRdtInfringements(rdt)[0]),
  rdtViolation: ({ driver, rdt }) => getRdtViolation(rdt, driver.workState)?.seconds,
  trimoScore: ({ trimoScore }) => trimoScore || undefined,
};

export const getDriverSortKeys = (
  sortings: readonly string[],
): readonly SortKey<EnhancedDriver>[] => sortings.flatMap((sorting) => SORT_KEYS[sorting] ?? []);
