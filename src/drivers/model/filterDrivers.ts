import type { Criterion } from '@/core/listFilter';
import type { Records } from '@/core/records';
import type { DriverGroup } from '@/vocabulary/drivers';
import { getEffectiveGroupIds, isDriverGroup } from './driverGroups';
import { type DriverScoreThresholds, getTrimoScoreStatusByThreshold } from './driverScore';
import { getObjectIdFromDriver } from './drivers';
import { getRdtViolation } from './drivingTimes';
import type { EnhancedDriver } from './enhanceDrivers';
import type { DriverFilters } from './filterChoices';
import { getRdtInfringements } from './infringements';

interface DriverFilterInputs {
  readonly filters: DriverFilters;
  readonly groupIdsByDriverId: ReadonlyMap<string, readonly string[]>;
  readonly groups: Records<DriverGroup>;
  readonly hasTrimoScore: boolean;
  readonly selectedGroupIds: readonly string[];
  readonly thresholds: DriverScoreThresholds;
}

/** A driver must pass every section, and any one of the selected groups or score buckets. */
export function createDriverFilter({
  filters,
  groupIdsByDriverId,
  groups,
  hasTrimoScore,
  selectedGroupIds,
  thresholds,
}: DriverFilterInputs): Criterion<EnhancedDriver> | undefined {
  const tests: Criterion<EnhancedDriver>['test'][] = [];
  if (filters.assignedToVehicle) tests.push(({ driver }) => getObjectIdFromDriver(driver) !== '');
  const selected = new Set(selectedGroupIds.filter((id) => isDriverGroup(id, groups)));
  if (selected.size > 0) {
    tests.push(({ driverId }) =>
      getEffectiveGroupIds(groupIdsByDriverId.get(driverId), groups).some((id) => selected.has(id)),
    );
  }
  if (hasTrimoScore && (filters.happy || filters.neutral || filters.sad)) {
    tests.push(
      ({ trimoScore }) =>
        trimoScore !== undefined &&
        filters[getTrimoScoreStatusByThreshold(trimoScore, thresholds)] === true,
    );
  }
  if (filters.rdtInfringement) tests.push(({ rdt }) => getRdtInfringements(rdt).length > 0);
  if (filters.rdtViolation) {
    tests.push(({ driver, rdt }) => getRdtViolation(rdt, driver.workState) !== undefined);
  }
  return tests.length > 0 ? { test: (driver) => tests.every((test) => test(driver)) } : undefined;
}
