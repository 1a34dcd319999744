/*
 * Gives each unit its axles, wheel positions and tire issues without storing them. Issues come
 * from a table for particular units or else from a rotation by index, and issuesOf adds times
 * relative to the present. The axles and positions in the tables have to exist on the units that
 * receive them.
 */
import { HOUR, iso, MINUTE } from '../core/clock.ts';
import { cycle } from '../core/random.ts';
import type { Kind } from './names.ts';
import type { Unit } from './world.ts';

export interface TireIssue {
  type: string;
  severity: 'WARNING' | 'CRITICAL' | 'CATASTROPHIC';
  /**
   * Counts from 1.
   */
  axle: number;
  positions: string[];
  time: string;
}

/**
 * Listed across the axle from left to right, with numbers that rise towards the middle.
 */
const WHEELS: Readonly<Record<number, readonly string[]>> = {
  2: ['L1', 'R1'],
  4: ['L1', 'L2', 'R2', 'R1'],
  6: ['L1', 'L2', 'L3', 'R3', 'R2', 'R1'],
};

/** A truck, a trailer and a bus that have an axle of every width. */
const HEAVY_DUTY = new Set(['1016', '1018', '1027']);

/** The number of wheels on each axle. */
export const axlesOf = ({ objectId, kind }: Unit): readonly number[] =>
  HEAVY_DUTY.has(objectId) ? [2, 4, 6] : kind.wheels;

/**
 * A wheel count that is not in the table gives an empty list.
 */
export const wheelsOf = (count: number): readonly string[] => WHEELS[count] ?? [];

/** In bar. Heavy vehicles and trailers run at a higher pressure. */
export const recommendedPressure = ({ objectClass, tank }: Kind): number =>
  objectClass === 'TRAILER' || tank >= 300 ? 8.5 : 2.6;

/**
 * Leaves out the time, which is only known when the issues are requested.
 */
const issue = (
  type: string,
  severity: TireIssue['severity'],
  axle: number,
  positions: string[],
): Omit<TireIssue, 'time'> => ({ type, severity, axle, positions });

/** Assigned in rotation. Most vehicles have no issues. */
const CASES = [
  [issue('LOW_PRESSURE', 'CRITICAL', 1, ['L1'])],
  [issue('HIGH_TEMPERATURE', 'WARNING', 2, ['R1'])],
  [
    issue('LOSING_PRESSURE', 'CATASTROPHIC', 2, ['L1']),
    issue('AXLE_PRESSURE_DIFFERENCE', 'WARNING', 2, ['L1', 'R1']),
  ],
  [issue('MISSING_SENSOR', 'WARNING', 1, ['R1'])],
];

/**
 * These take precedence over the rotation. Positions such as R2 on axle 2 and R3 on axle 3 need
 * the wide axles from HEAVY_DUTY.
 */
const SPECIAL_CASES: Readonly<Record<string, (typeof CASES)[number]>> = {
  1016: [
    issue('AXLE_PRESSURE_DIFFERENCE', 'WARNING', 1, ['L1', 'R1']),
    issue('DUAL_WHEEL_PRESSURE_DIFFERENCE', 'CRITICAL', 2, ['R1', 'R2']),
    issue('FAULTY_SIGNAL_TEMPERATURE', 'WARNING', 3, ['L2']),
  ],
  1027: [
    issue('AXLE_TEMPERATURE_DIFFERENCE', 'WARNING', 2, ['L1', 'L2', 'R2', 'R1']),
    issue('HIGH_PRESSURE', 'CRITICAL', 3, ['R3']),
  ],
};

export function issuesOf({ objectId, index, kind }: Unit, now: number): TireIssue[] {
  // Every fifth unit: indexes 2, 7, 12 and 17 get the four cases in turn, and 22 starts again with
  // the first.
  const hasIssues = kind.wheels.length > 0 && index % 5 === 2;
  const found = SPECIAL_CASES[objectId] ?? (hasIssues ? cycle(CASES, Math.floor(index / 5)) : []);
  // The first issue is 9 minutes old and each further one an hour older. The entries are copied,
  // so the tables get no times.
  return found.map((entry, number) => ({ ...entry, time: iso(now - number * HOUR - 9 * MINUTE) }));
}
