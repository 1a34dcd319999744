import { isRecord } from '@/core/records';

type Patches = Record<string, unknown>;

/** What a message of the live channel says of one resource. */
export interface LiveChange {
  readonly kind: 'data' | 'patch';
  readonly resourceName: string;
  /** Whole records in a list, or patches by the records' ids; null removes a record. */
  readonly changes: unknown;
}

function joinPatches(earlier: Patches, later: Patches): boolean {
  const entries = Object.entries(later);
  // A record that was removed comes back without its former fields: that takes two steps.
  if (entries.some(([id, patch]) => patch && id in earlier && !earlier[id])) return false;
  for (const [id, patch] of entries) {
    earlier[id] = isRecord(patch) ? Object.assign(earlier[id] ?? {}, patch) : patch;
  }
  return true;
}

/** Adds what a later change says to an earlier one, if both can be told in one. */
function join(earlier: LiveChange, later: LiveChange): boolean {
  if (earlier.kind !== later.kind) return false;
  if (Array.isArray(earlier.changes) && Array.isArray(later.changes)) {
    earlier.changes.push(...later.changes);
    return true;
  }
  return (
    isRecord(earlier.changes) &&
    isRecord(later.changes) &&
    joinPatches(earlier.changes as Patches, later.changes)
  );
}

/**
 * Adds a change to those that wait. Each that is applied rebuilds its resource, and the service tells
 * of a large fleet every second: whatever can be is joined to what already waits for the same resource.
 */
export function addLiveChange(waiting: LiveChange[], change: LiveChange): void {
  const earlier = waiting.findLast(({ resourceName }) => resourceName === change.resourceName);
  if (!earlier || !join(earlier, change)) waiting.push(change);
}
