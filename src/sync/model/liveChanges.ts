import { type Fields, isRecord, mergeDeep } from '@/core/records';
import { sanitizeLastModified } from '@/core/times';

export const LIVE_PROTOCOL = {
  COMMAND_CONFIG: 'push::config',
  COMMAND_START: 'push::start',
  EVENT_DATA: 'push::data',
  EVENT_PATCH: 'push::patch',
} as const;

/** A subscription in the service's format: `{ objects: '/objects' }`. */
export const buildSubscription = (resources: readonly { readonly name: string }[]) =>
  Object.fromEntries(resources.map(({ name }) => [name, `/${name}`]));

/** In milliseconds; 0 if no record has a modification time. */
export const getNewestLastModified = (records: readonly Fields[]): number =>
  records.reduce(
    (newest, { lastModified }) => Math.max(newest, sanitizeLastModified(lastModified, 0)),
    0,
  );

/** The part of a live message that concerns one resource. */
export interface LiveChange {
  readonly kind: 'data' | 'patch';
  readonly resourceName: string;
  /** An array of whole records, or patches by id, where null removes the record. */
  readonly changes: unknown;
}

/** Merges `later` into `earlier`. Returns false if they are of different kinds. */
function join(earlier: LiveChange, later: LiveChange): boolean {
  if (earlier.kind !== later.kind) return false;
  if (Array.isArray(earlier.changes) && Array.isArray(later.changes)) {
    earlier.changes.push(...later.changes);
  } else if (isRecord(earlier.changes) && isRecord(later.changes)) {
    const patches: Record<string, unknown> = earlier.changes;
    for (const [id, patch] of Object.entries(later.changes)) {
      patches[id] = mergeDeep(patches[id], patch);
    }
  }
  return true;
}

/**
 * Queues a change, merging it into the last one for the same resource where possible. Each applied
 * change rebuilds its slice, and a large fleet sends one every second.
 */
export function addLiveChange(waiting: LiveChange[], change: LiveChange): void {
  const earlier = waiting.findLast(({ resourceName }) => resourceName === change.resourceName);
  if (!earlier || !join(earlier, change)) waiting.push(change);
}
