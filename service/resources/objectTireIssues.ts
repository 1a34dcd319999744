/*
 * Summarises the tire issues of units that have wheels, and picks the record by the first object
 * id in the query.
 */
import { accepted } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { issuesOf } from '../world/tires.ts';

/**
 * Ordered from worst to mildest, because `find` stops at the first level that occurs: issues of
 * WARNING and CRITICAL give CRITICAL. Without a match the result is NORMAL.
 */
const SEVERITIES = ['CATASTROPHIC', 'CRITICAL', 'WARNING'];

export const objectTireIssues = defineResource({
  name: 'objectTireIssues',
  key: 'objectId',
  permissions: ['viewTpmsData', 'viewTireData'],
  filters: { objectId: accepted },
  pick: ({ query }) => query.objectId?.[0],
  records: ({ units, now }) =>
    units
      .filter(({ kind }) => kind.wheels.length > 0)
      .map((unit) => {
        const issues = issuesOf(unit, now);
        const topSeverity = SEVERITIES.find((level) => issues.some((i) => i.severity === level));
        return {
          objectId: unit.objectId,
          issues,
          issueCount: issues.length,
          topSeverity: topSeverity ?? 'NORMAL',
        };
      }),
});
