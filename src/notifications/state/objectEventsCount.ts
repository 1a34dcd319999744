import { createSelector } from 'reselect';
import { keepEqual } from '@/core/keepEqual';
import type { Records } from '@/core/records';
import type { State } from '@/core/types';
import { getLast7Days } from '@/intl/model/intervals';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { objectEventPropType } from '@/vocabulary/objectEvents';
import {
  compareObjectEventLevels,
  filterObjectEventByValidCountControlFlags,
  getObjectEventsRequestQuery,
} from '../model/objectEvents';

/** Recent unresolved events, for badges. `objectEvents` follows the user's filter instead. */
export const objectEventsCountResource = defineResource({
  name: 'objectEventsCount',
  key: 'eventId',
  schema: objectEventPropType,
  route: ROUTES.OBJECT_EVENTS,
  query: () => getObjectEventsRequestQuery(getLast7Days()),
  bootstrap: 'refresh',
  refreshOnResume: true,
  poll: {
    interval: 60_000,
    modules: ['map', 'messages', 'more', 'notifications', 'objects', 'orders'],
  },
});

export const { refresh: refreshObjectEventsCount, selectData: selectObjectEventsCountData } =
  objectEventsCountResource;

/** The events of objects that the user may see. Stays the same array while vehicles merely move. */
const selectVisibleEvents = createSelector(
  [selectObjectEventsCountData, selectObjectsData],
  (events, objects) =>
    Object.values(events).filter(({ objectId }) => Object.hasOwn(objects, objectId)),
  keepEqual,
);

/** The number of events per object that the user can act on. */
const selectObjectEventsCountByObjectId = createSelector(
  [selectVisibleEvents],
  (events): Records<number> => {
    const counts: Record<string, number> = {};
    for (const { objectId } of events.filter(filterObjectEventByValidCountControlFlags)) {
      counts[objectId] = (counts[objectId] ?? 0) + 1;
    }
    return counts;
  },
  keepEqual,
);

export const selectObjectEventsCountAmount = createSelector(
  [selectObjectEventsCountByObjectId],
  (counts) => Object.values(counts).reduce((sum, count) => sum + count, 0),
);

/** The highest level among the events of each object that has any. */
export const selectHighestObjectEventsLevelByObjectId = createSelector(
  [selectVisibleEvents],
  (events): Records<string> => {
    const levels: Record<string, string> = {};
    for (const { currentEventLevel, objectId } of events) {
      if (compareObjectEventLevels(currentEventLevel, levels[objectId]) < 0) {
        levels[objectId] = currentEventLevel;
      }
    }
    return levels;
  },
  keepEqual,
);

export const createSelectObjectEventsCountByObjectId =
  (objectId: string) =>
  (state: State): number =>
    selectObjectEventsCountByObjectId(state)[objectId] ?? 0;

export const createSelectHighestObjectEventsLevelByObjectId =
  (objectId: string) =>
  (state: State): string =>
    selectHighestObjectEventsLevelByObjectId(state)[objectId] ?? '';
