import { createSelector } from 'reselect';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import type { LoadStatus } from '@/core/resource/loadStatus';
import { keepSameList } from '@/core/sameList';
import { createTextTest } from '@/core/search';
import type { State } from '@/core/types';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { selectObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  formatObjectEventLocation,
  formatObjectEventMessage,
  formatObjectEventTime,
} from '../model/formatObjectEvent';
import { createObjectEventsFilter, sortObjectEvents } from '../model/objectEvents';
import {
  objectEventsResource,
  selectObjectEventsData,
  selectObjectEventsFitFilter,
} from './objectEvents';
import {
  selectObjectEventsSmartFilterData,
  selectObjectEventsSmartFilterEventLevels,
  selectObjectEventsSmartFilterEventStatus,
  selectObjectEventsSmartFilterIsInitial,
  selectObjectEventsSmartFilterSearchTerm,
  selectObjectEventsSmartFilterSelectedInterval,
  selectObjectEventsSmartFilterSelectedObjectIds,
} from './objectEventsSmartFilter';

const selectSortedEvents = createSelector([selectObjectEventsData], (events) =>
  sortObjectEvents(Object.values(events)),
);

/** The events of all objects that the user may see, newest first. */
export const selectObjectEventsDataValues = createSelector(
  [selectSortedEvents, selectObjectsData],
  (events, objects) => events.filter(({ objectId }) => objectId in objects),
  // Keep the list's identity when objects move but the events are unchanged.
  keepSameList,
);

/** Returns a getter for an event's searchable text, which is computed lazily and cached. */
const selectGetText = createSelector(
  [selectFormatKnownAddress, selectIntlRevision, selectStartOfToday],
  (formatKnownAddress) => {
    const texts = new WeakMap<ObjectEvent, string>();
    return (event: ObjectEvent): string => {
      const text =
        texts.get(event) ??
        [
          formatObjectEventMessage(event),
          formatObjectEventTime(event),
          formatObjectEventLocation(event, formatKnownAddress),
        ].join(' ');
      texts.set(event, text);
      return text;
    };
  },
);

const selectFilter = createSelector(
  [
    selectObjectEventsSmartFilterEventLevels,
    selectObjectEventsSmartFilterEventStatus,
    selectObjectEventsSmartFilterSelectedInterval,
    selectObjectEventsSmartFilterSelectedObjectIds,
  ],
  (eventLevels, eventStatus, interval, selectedObjectIds) =>
    createObjectEventsFilter({ eventLevels, eventStatus, interval, selectedObjectIds }),
);

/** A just-resolved event stays in the list unless a filter or search is active. */
const selectIsUnfiltered = (state: State): boolean =>
  selectObjectEventsSmartFilterIsInitial(state) && selectObjectEventsFitFilter(state);

const selectFilteredEvents = createSelector(
  [selectObjectEventsDataValues, selectFilter, selectIsUnfiltered],
  (events, filter, isUnfiltered) => (isUnfiltered ? events : events.filter(filter)),
);

const selectSearchedObjects = (state: State) =>
  selectObjectEventsSmartFilterSearchTerm(state) ? selectObjectsData(state) : undefined;

/** The current module's events that pass the filter and contain every search word. */
export const selectObjectEventsList = createSelector(
  [
    selectFilteredEvents,
    selectObjectEventsSmartFilterSearchTerm,
    selectGetText,
    selectSearchedObjects,
  ],
  (events, searchTerm, getText, objects) => {
    if (!objects) return events;
    const isFound = createTextTest(searchTerm);
    return events.filter((event) => isFound(`${getText(event)} ${objects[event.objectId]?.label}`));
  },
  keepSameList,
);

/** The same for one object, if given. Its rows do not show its name, so that is not searched. */
export function createSelectObjectEventsList(
  objectId?: string,
): (state: State) => readonly ObjectEvent[] {
  if (!objectId) return selectObjectEventsList;
  return createSelector(
    [selectFilteredEvents, selectObjectEventsSmartFilterSearchTerm, selectGetText],
    (events, searchTerm, getText) => {
      const isFound = createTextTest(searchTerm);
      return events.filter((event) => event.objectId === objectId && isFound(getText(event)));
    },
    keepSameList,
  );
}

export const createSelectObjectEventsResult = (objectId?: string) =>
  createSelector(
    [createSelectObjectEventsList(objectId), selectObjectEventsSmartFilterData],
    (events, query) => ({ events, query, searchTerm: query.searchTerm }),
  );

/** Events of unknown objects are not listed, so the list also waits for the fleet. */
export function selectObjectEventsListStatus(state: State): LoadStatus {
  const status = objectEventsResource.selectStatus(state);
  return status === 'loaded' ? selectObjectsLoadStatus(state) : status;
}
