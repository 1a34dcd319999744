import { HOUR, iso, MINUTE } from '../core/clock.ts';
import type { Kind } from './names.ts';
import type { Unit } from './world.ts';

export interface TireIssue {
  type: string;
  severity: 'WARNING' | 'CRITICAL' | 'CATASTROPHIC';
  axle: number;
  positions: string[];
  time: string;
}

const WHEELS: Readonly<Record<number, readonly string[]>> = {
  2: ['L1', 'R1'],
  4: ['L1', 'L2', 'R2', 'R1'],
};

export const wheelsOf = (count: number): readonly string[] => WHEELS[count] ?? [];

/** In bar. Heavy vehicles and trailers run at a higher pressure. */
export const recommendedPressure = ({ objectClass, tank }: Kind): number =>
  objectClass === 'TRAILER' || tank >= 300 ? 8.5 : 2.6;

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

export function issuesOf({ index, kind }: Unit, now: number): TireIssue[] {
  if (!kind.wheels.length || index % 5 !== 2) return [];
  const found = CASES[Math.floor(index / 5) % CASES.length] ?? [];
  return found.map((entry, number) => ({ ...entry, time: iso(now - number * HOUR - 9 * MINUTE) }));
}
