import type { Records } from '@/core/records';
import { getTimeInMs } from '@/intl/model/dates';
import type { DriverKpi } from '@/vocabulary/driverScore';
import type { Driver } from '@/vocabulary/drivers';
import type { RemainingDrivingTime } from '@/vocabulary/remainingDrivingTimes';
import { getTrimoScore } from './driverScore';
import { getDriverDriverId } from './drivers';
import { formatDriverName } from './formatDriver';

/**
 * What the list filters, searches and sorts by. Driving times are not included: parsing them for
 * thousands of drivers is slow, and most lists never need them.
 */
export interface EnhancedDriver {
  readonly driver: Driver;
  readonly driverId: string;
  readonly name: string;
  readonly objectLabel: string;
  readonly rdt: RemainingDrivingTime | undefined;
  readonly trimoScore: number | undefined;
  /** `NaN` if unknown. */
  readonly workStateTime: number;
}

/** Creates the function that joins drivers with their data. Unaffected records keep their identity. */
export function createEnhanceDrivers() {
  const cache = new WeakMap<Driver, EnhancedDriver>();

  return (
    drivers: readonly Driver[],
    /** Parallel to `drivers`. */
    objectLabels: readonly string[],
    kpis: Records<DriverKpi>,
    rdtRecords: Records<RemainingDrivingTime>,
  ): readonly EnhancedDriver[] =>
    drivers.map((driver, index) => {
      const driverId = getDriverDriverId(driver);
      const objectLabel = objectLabels[index] ?? '';
      const rdt = rdtRecords[driverId];
      const trimoScore = getTrimoScore(kpis[driverId]);
      const cached = cache.get(driver);
      if (
        cached?.objectLabel === objectLabel &&
        cached.rdt === rdt &&
        cached.trimoScore === trimoScore
      ) {
        return cached;
      }
      const enhanced = {
        driver,
        driverId,
        name: formatDriverName(driver, ''),
        objectLabel,
        rdt,
        trimoScore,
        workStateTime: getTimeInMs(driver.workState?.workStateEventTime),
      };
      cache.set(driver, enhanced);
      return enhanced;
    });
}
