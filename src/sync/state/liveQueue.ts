import { type Fields, isEmpty, isRecord, mergeDeep, omit } from '@/core/records';
import { isInFlight } from '@/core/resource/resourceState';
import type { AnyAction, State } from '@/core/types';
import type { Resource } from '@/server/state/defineResource';
import { selectSubscribed } from './liveChannel';

/** What has changed in a list, by record id. The patches are later than the whole records. */
interface ListChanges {
  readonly patches: Record<string, Fields | null>;
  readonly records: Record<string, Fields>;
}

/**
 * The changes that have not been applied yet. They are merged, because each update rebuilds a slice
 * and a large fleet sends a message every second.
 */
export type LiveQueue = Map<Resource, ListChanges>;

/** Adds an array of whole records, or patches by id, where null removes a record. */
export function addChanges(queue: LiveQueue, resource: Resource, changes: unknown): void {
  if (!changes) return;
  const { patches, records } = queue.get(resource) ?? { patches: {}, records: {} };
  queue.set(resource, { patches, records });
  if (Array.isArray(changes)) {
    for (const record of changes.filter(isRecord)) {
      const id = String(record[resource.key ?? '']);
      records[id] = record;
      delete patches[id];
    }
  } else {
    for (const [id, patch] of Object.entries(changes)) {
      patches[id] = mergeDeep(patches[id] ?? null, patch);
    }
  }
}

function createActions(state: State, resource: Resource, { patches, records }: ListChanges) {
  const { diff, live, patch, select } = resource;
  const { dataRequest = {} } = select(state);
  // A record can change so that it no longer belongs to the stored request.
  const removed = Object.keys(records).filter(
    (id) => live?.accepts?.(records[id], dataRequest, state) === false,
  );
  const accepted = Object.values(omit(records, ...removed));
  const changes = { ...patches, ...Object.fromEntries(removed.map((id) => [id, null])) };
  return [
    ...(isEmpty(accepted) ? [] : [diff(accepted)]),
    ...(isEmpty(changes) ? [] : [patch(changes)]),
  ];
}

/** Empties the queue, except for lists being read, whose responses may predate the changes. */
export function takeActions(queue: LiveQueue, state: State): AnyAction[] {
  const subscribed = selectSubscribed(state);
  return [...queue].flatMap(([resource, changes]) => {
    const isSubscribed = subscribed.includes(resource.name);
    if (isSubscribed && isInFlight(resource.select(state))) return [];
    queue.delete(resource);
    const isApplied = isSubscribed && resource.selectIsReadable(state);
    return isApplied ? createActions(state, resource, changes) : [];
  });
}
