import { createSelector } from 'reselect';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import { keepEqual } from '@/core/keepEqual';
import { getStickyHeaderIndices } from '@/core/lists';
import { createTextTest } from '@/core/search';
import type { State } from '@/core/types';
import { getDayMonthYear } from '@/intl/model/dates';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  formatObjectEventLocation,
  formatObjectEventMessage,
  formatObjectEventTime,
} from '../model/formatObjectEvent';
import { createObjectEventsFilter, sortObjectEvents } from '../model/objectEvents';
import { selectObjectEventsData, selectObjectEventsFitFilter } from './objectEvents';
import {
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
  keepEqual,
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

/** The current module's events that pass the filter and contain every search word. */
export const selectObjectEventsList = createSelector(
  [selectFilteredEvents, selectObjectEventsSmartFilterSearchTerm, selectGetText, selectObjectsData],
  (events, searchTerm, getText, objects) => {
    if (searchTerm.trim() === '') return events;
    const isFound = createTextTest(searchTerm);
    return events.filter((event) => isFound(`${getText(event)} ${objects[event.objectId]?.label}`));
  },
);

/** Precedes the events of one day. `time` is that of the day's newest event. */
export interface DayHeader {
  readonly eventId: string;
  readonly isStickyHeader: true;
  readonly time: string;
}

export const getStickyHeaderShape = (time: string): DayHeader => ({
  eventId: `SEPARATOR-${time}`,
  isStickyHeader: true,
  time,
});

function addDayHeaders(events: readonly ObjectEvent[]): (ObjectEvent | DayHeader)[] {
  let lastDay: string | undefined;
  return events.flatMap((event) => {
    const day = getDayMonthYear(event.eventTime);
    if (day === lastDay) return event;
    lastDay = day;
    return [getStickyHeaderShape(event.eventTime), event];
  });
}

/** The listed events, optionally limited to one object, with a header before each day. */
export const createSelectObjectEventsListWithStickyHeaders = (objectId = '') =>
  createSelector([selectObjectEventsList], (events) =>
    addDayHeaders(objectId ? events.filter((event) => event.objectId === objectId) : events),
  );

export const createSelectObjectEventsListStickyHeaderIndices = (objectId?: string) =>
  createSelector([createSelectObjectEventsListWithStickyHeaders(objectId)], getStickyHeaderIndices);
