import { createSelector } from 'reselect';
import { keepEqual } from '@/core/keepEqual';
import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  compareObjectEventLevels,
  filterObjectEventByValidCountControlFlags,
} from '../model/objectEvents';

/** The unresolved events of the last days, for badges: `objectEvents` follows the user's filter. */
export const OBJECT_EVENTS_COUNT_RESOURCE_NAME = 'objectEventsCount';
export const OBJECT_EVENTS_COUNT_RESOURCE_KEY = 'eventId';

export const { requestAction: requestObjectEventsCount } = createActions({
  resourceName: OBJECT_EVENTS_COUNT_RESOURCE_NAME,
});

export const handleObjectEventsCount = createReducer<Records<ObjectEvent>>({
  resourceName: OBJECT_EVENTS_COUNT_RESOURCE_NAME,
  resourceKey: OBJECT_EVENTS_COUNT_RESOURCE_KEY,
});
export const objectEventsCountReducer = {
  [OBJECT_EVENTS_COUNT_RESOURCE_NAME]: handleObjectEventsCount,
};

export const { selectorForResourceData: selectObjectEventsCountData } = createSelectors<
  Records<ObjectEvent>
>({ resourceName: OBJECT_EVENTS_COUNT_RESOURCE_NAME });

/**
 * Only of objects that the user may see. The fleet moves all the time: what is sorted by these events
 * must not be sorted with every move.
 */
const selectVisibleEvents = createSelector(
  [selectObjectEventsCountData, selectObjectsData],
  (events, objects) => Object.values(events).filter(({ objectId }) => objectId in objects),
  keepEqual,
);

/** How many events of each object the user can do something about. */
export const selectObjectEventsCountByObjectId = createSelector(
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
