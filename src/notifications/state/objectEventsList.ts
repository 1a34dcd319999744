import { createSelector } from 'reselect';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import { createListSearch } from '@/core/listSearch';
import type { Records } from '@/core/records';
import type { LoadStatus } from '@/core/resource/loadStatus';
import { keepLast, keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { selectObjectLabelsById } from '@/objects/state/objectSearch';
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

const NO_LABELS = {};

const createSelectGetText = (selectLabels: (state: State) => Records<string>) =>
  createSelector(
    [selectFormatKnownAddress, selectLabels, selectIntlRevision, selectStartOfToday],
    (formatKnownAddress, labels) => (event: ObjectEvent) =>
      [
        formatObjectEventMessage(event),
        formatObjectEventTime(event),
        formatObjectEventLocation(event, formatKnownAddress),
        labels[event.objectId],
      ].join(' '),
    keepLast,
  );
const selectGetText = createSelectGetText(selectObjectLabelsById);
// An object's own list does not show its name, so it is not searched there.
const selectGetTextWithoutLabel = createSelectGetText(() => NO_LABELS);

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

const allEventsSearch = createListSearch(selectFilteredEvents, selectGetText);

/** The search of all events, or of one object's. */
export function getObjectEventsSearch(objectId?: string) {
  if (!objectId) return allEventsSearch;
  const selectEvents = createSelector([selectFilteredEvents], (events) =>
    events.filter((event) => event.objectId === objectId),
  );
  return createListSearch(selectEvents, selectGetTextWithoutLabel);
}

/** The current module's events that pass the filter and the search; one object's, if given. */
export const createSelectObjectEventsList = (objectId?: string) =>
  getObjectEventsSearch(objectId).createSelectMatches(selectObjectEventsSmartFilterSearchTerm);

export const selectObjectEventsList = createSelectObjectEventsList();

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
