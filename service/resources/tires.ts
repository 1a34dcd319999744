/*
 * Derives one record for each wheel position of every unit, with sensor readings that match the
 * unit's issues. Issues are computed once per unit and then narrowed to the wheel they concern.
 * The pressure and temperature follow from these issues and from the wheel's position, so the
 * readings and the reported problems agree.
 */
import { iso, MINUTE } from '../core/clock.ts';
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import {
  axlesOf,
  issuesOf,
  recommendedPressure,
  type TireIssue,
  wheelsOf,
} from '../world/tires.ts';
import type { Unit } from '../world/world.ts';

/** Factors on the recommended pressure. */
const PRESSURE_BY_ISSUE: Readonly<Record<string, number>> = {
  LOW_PRESSURE: 0.7,
  LOSING_PRESSURE: 0.5,
  HIGH_PRESSURE: 1.25,
};

function stateOf(
  { objectId, kind }: Unit,
  position: number,
  wheel: string,
  issues: readonly TireIssue[],
  now: number,
) {
  const has = (type: string) => issues.some((issue) => issue.type === type);
  /** Of the tyres that differ from each other, only the first is off. */
  const isOff = (quantity: string) =>
    issues.some(
      ({ positions, type }) => type.endsWith(`${quantity}_DIFFERENCE`) && positions[0] === wheel,
    );
  // Healthy tyres vary slightly: position 0 has 98 % of the recommended pressure, position 4
  // exactly 100 %.
  const usualShare = isOff('PRESSURE') ? 0.87 : 0.98 + position * 0.005;
  // Only the wheel's first issue selects a factor. Types without an entry, such as a pressure
  // difference, fall back to the usual share.
  const share = PRESSURE_BY_ISSUE[issues[0]?.type ?? ''] ?? usualShare;
  // Position 2 normally has 26 degrees, or 56 if it is the one that differs.
  const usualTemperature = 24 + position + (isOff('TEMPERATURE') ? 30 : 0);
  const lacksTemperature =
    has('FAULTY_SIGNAL_TEMPERATURE') || (objectId === '1001' && position === 1);
  // A missing temperature is left out instead of being set to null. Each further position was
  // measured one minute earlier.
  return {
    pressure: Math.round(recommendedPressure(kind) * share * 100) / 100,
    ...(lacksTemperature ? {} : { temperature: has('HIGH_TEMPERATURE') ? 88 : usualTemperature }),
    batteryStatus: position === 5 ? 'BATTERY_LEVEL_WARNING' : 'NORMAL',
    time: iso(now - position * MINUTE),
  };
}

function tiresOf(unit: Unit, now: number) {
  const allIssues = issuesOf(unit, now);
  // Axles count from 1, while the position used for the readings runs on from 0 across all axles.
  const places = axlesOf(unit).flatMap((count, index) =>
    wheelsOf(count).map((wheel) => ({ axle: index + 1, wheel })),
  );
  return places.map((location, position) => {
    // Both axle and wheel must match, since an issue names its wheels only within one axle.
    const issues = allIssues.filter(
      ({ axle, positions }) => axle === location.axle && positions.includes(location.wheel),
    );
    // Without a sensor there is neither a serial number nor a state, but the record and its issues
    // remain.
    const isMissing = issues.some(({ type }) => type === 'MISSING_SENSOR');
    const tireId = `${unit.objectId}-${location.axle}${location.wheel}`;
    return {
      tireId,
      objectId: unit.objectId,
      location,
      issues,
      ...(isMissing
        ? {}
        : {
            sensor: { serialNo: `S${tireId}` },
            state: stateOf(unit, position, location.wheel, issues, now),
          }),
    };
  });
}

export const tires = defineResource({
  name: 'tires',
  key: 'tireId',
  permissions: ['viewTpmsData', 'viewTireData'],
  filters: { objectId: equals('objectId') },
  records: ({ units, now }) => units.flatMap((unit) => tiresOf(unit, now)),
});
