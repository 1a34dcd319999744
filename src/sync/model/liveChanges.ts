import { isRecord, mergeDeep } from '@/core/records';

/** What a message of the live channel says of one resource. */
export interface LiveChange {
  readonly kind: 'data' | 'patch';
  readonly resourceName: string;
  /** Whole records in a list, or patches by the records' ids; null removes a record. */
  readonly changes: unknown;
}

/** Adds what a later change says to an earlier one, unless they are of different kinds. */
function join(earlier: LiveChange, later: LiveChange): boolean {
  if (earlier.kind !== later.kind) return false;
  if (Array.isArray(earlier.changes) && Array.isArray(later.changes)) {
    earlier.changes.push(...later.changes);
  } else if (isRecord(earlier.changes) && isRecord(later.changes)) {
    const patches = earlier.changes as Record<string, unknown>;
    for (const [id, patch] of Object.entries(later.changes)) {
      patches[id] = mergeDeep(patches[id], patch);
    }
  }
  return true;
}

/**
 * Adds a change to those that wait. Each that is applied rebuilds its resource, and the service tells
 * of a large fleet every second: whatever can be is joined to what already waits for the same resource.
 */
export function addLiveChange(waiting: LiveChange[], change: LiveChange): void {
  const earlier = waiting.findLast(({ resourceName }) => resourceName === change.resourceName);
  if (!earlier || !join(earlier, change)) waiting.push(change);
}
