/*
 * Works out how many vehicles a topic covers, from its limit and the loaded vehicles and groups.
 * An unlimited topic is answered without that data; a limited one stays 'unknown' until the load
 * status it depends on is 'loaded'.
 */
import type { State } from '@/core/types';
import { selectObjectsObjectIds } from '@/objects/state/enrichedObjects';
import { selectObjectGroupsData } from '@/objects/state/groupedObjects';
import { objectGroupObjectsResource } from '@/objects/state/objectGroupObjects';
import { objectGroupsResource } from '@/objects/state/objectGroups';
import { objectsResource } from '@/objects/state/objects';
import {
  selectObjectGroupsLoadStatus,
  selectObjectsLoadStatus,
} from '@/objects/state/objectsLoadStatus';
import type { PushTopics } from '@/vocabulary/pushNotifications';
import { isLimited } from '../model/subscriptions';
import {
  selectIsTopicEnabled,
  selectSubscriptions,
  selectTopicLimit,
} from './pushNotificationSubscriptions';

/** What a topic can be limited to. */
export const LIMIT_RESOURCES = [objectGroupObjectsResource, objectGroupsResource, objectsResource];

export type Coverage =
  'all' | 'none' | 'unknown' | { readonly count: number; readonly total: number };

/** How many vehicles a topic covers. Compare results shallowly. */
export function selectTopicCoverage(state: State, topic: PushTopics): Coverage {
  const limit = selectTopicLimit(state, topic);
  if (!isLimited(limit)) {
    // A topic that was just switched on may have no record yet, so its pending value is asked as
    // well.
    const exists =
      selectSubscriptions(state, topic).length > 0 || selectIsTopicEnabled(state, topic);
    return exists ? 'all' : 'none';
  }
  const selectStatus =
    limit.objectGroupIds.length > 0 ? selectObjectGroupsLoadStatus : selectObjectsLoadStatus;
  if (selectStatus(state) !== 'loaded') return 'unknown';
  const groups = selectObjectGroupsData(state);
  // The sum starts with the single vehicles and adds the size of each group: 2 vehicles and groups
  // of 3 and 4 give 9. A group that is not in the data adds 0.
  return {
    count: limit.objectGroupIds.reduce(
      (sum, id) => sum + (groups[id]?.objectIds.length ?? 0),
      limit.objectIds.length,
    ),
    total: selectObjectsObjectIds(state).length,
  };
}
