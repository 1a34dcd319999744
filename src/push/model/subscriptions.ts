/*
 * Translates between the service's nested records and the plain id lists of a limit.
 */
import type { PushNotificationSubscription } from '@/vocabulary/pushNotifications';

/** The vehicles and groups that a topic is limited to. Both empty means the whole fleet. */
export interface Limit {
  readonly objectGroupIds: readonly string[];
  readonly objectIds: readonly string[];
}

export const NO_LIMIT: Limit = { objectGroupIds: [], objectIds: [] };

export const isLimited = ({ objectGroupIds, objectIds }: Limit): boolean =>
  objectGroupIds.length + objectIds.length > 0;

/**
 * Entries without an id are dropped, since `flatMap` flattens the empty array to nothing.
 */
export const getLimit = ({ objectGroups, objects }: PushNotificationSubscription): Limit => ({
  objectGroupIds: objectGroups?.flatMap(({ objectGroupId }) => objectGroupId || []) ?? [],
  objectIds: objects?.flatMap(({ objectId }) => objectId || []) ?? [],
});

/**
 * Both lists are sent even when empty, so `NO_LIMIT` becomes two empty arrays instead of missing
 * fields.
 */
export const getUpdatePayload = ({ objectGroupIds, objectIds }: Limit) => ({
  objectGroups: objectGroupIds.map((objectGroupId) => ({ objectGroupId })),
  objects: objectIds.map((objectId) => ({ objectId })),
});
