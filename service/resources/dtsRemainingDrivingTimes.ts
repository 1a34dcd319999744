/*
 * Derives the remaining driving times of drivers from their shift and adds weekly figures,
 * counters and a few infringements that depend on the driver's index. Drivers without a unit have
 * no record.
 */
import { DAY, HOUR, iso, MINUTE } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';
import { duration, shiftOf } from '../world/shifts.ts';

const LEVELS = [
  { level: 'minor', stringCode: 'rv_infringement_level_minor' },
  { level: 'serious', stringCode: 'rv_infringement_level_serious' },
  { level: 'verySerious', stringCode: 'rv_infringement_level_very_serious' },
  { level: 'mostSerious', stringCode: 'rv_infringement_level_most_serious' },
];

/**
 * The remainder of 45 keeps the position in `LEVELS` at 3 or less. For index 13, 13 / 12 rounds
 * down to 1, which is serious; the start is 5 hours and 13 minutes ago, the deviation is 15 + 13 *
 * 4 = 67 minutes, and the odd index gives a target of 4.5 * 3600 = 16200 seconds.
 */
const infringement = (index: number, now: number) => ({
  type: { stringCode: index % 2 ? 'rv_infringement_break' : 'rv_infringement_two_week_driving' },
  level: LEVELS[Math.floor((index % 45) / 12)],
  infringementStart: iso(now - 5 * HOUR - (index % 120) * MINUTE),
  endTime: iso(now - 3 * HOUR),
  deviation: duration((15 + (index % 45) * 4) * MINUTE),
  target: (index % 2 ? 4.5 : 90) * 3600,
});

export const dtsRemainingDrivingTimes = defineResource({
  name: 'dtsRemainingDrivingTimes',
  key: 'driverId',
  permissions: ['drivingTimes'],
  records: ({ drivers, now }) =>
    drivers.flatMap((driver) => {
      const { driverId, index, unit } = driver;
      // The empty array makes `flatMap` drop the driver.
      if (!unit) return [];
      // Next week's time lies between 39 and 56 hours, as the remainder is 0 to 17.
      return {
        driverId,
        ...shiftOf(driver, unit, now).remainingTimes,
        remainingWeeklyDrivingTimeNextWeek: { duration: duration((56 - (index % 18)) * HOUR) },
        remainingReducedWeeklyRestPeriodCompensations:
          index % 6 === 3 ? [{ dueDate: iso(now + 9 * DAY), duration: 'PT21H' }] : [],
        currentExtendedDailyDrivingTimes: index % 3,
        maximumExtendedDailyDrivingTimes: 2,
        currentReducedDailyRestPeriods: index % 4,
        maximumReducedDailyRestPeriods: 3,
        currentInfringements: index % 9 === 4 ? [infringement(index, now)] : [],
      };
    }),
});
