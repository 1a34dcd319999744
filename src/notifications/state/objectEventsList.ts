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
  // The fleet moves all the time, and its events stay the same.
  keepEqual,
);

/** Gives what an event says. Texts are worked out once, and only when somebody searches. */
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

/** An event that was just resolved keeps its place, unless the user filters or searches. */
const selectIsUnfiltered = (state: State): boolean =>
  selectObjectEventsSmartFilterIsInitial(state) && selectObjectEventsFitFilter(state);

const selectFilteredEvents = createSelector(
  [selectObjectEventsDataValues, selectFilter, selectIsUnfiltered],
  (events, filter, isUnfiltered) => (isUnfiltered ? events : events.filter(filter)),
);

/** The events that the current module lists: every word of a search occurs in them. */
export const selectObjectEventsList = createSelector(
  [selectFilteredEvents, selectObjectEventsSmartFilterSearchTerm, selectGetText, selectObjectsData],
  (events, searchTerm, getText, objects) => {
    if (searchTerm.trim() === '') return events;
    const isFound = createTextTest(searchTerm);
    return events.filter((event) => isFound(`${getText(event)} ${objects[event.objectId]?.label}`));
  },
);

/** Heads the events of one day; `time` is that of the newest. */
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

/** The listed events, or those of one object, below a header for each of their days. */
export const createSelectObjectEventsListWithStickyHeaders = (objectId = '') =>
  createSelector([selectObjectEventsList], (events) =>
    addDayHeaders(objectId ? events.filter((event) => event.objectId === objectId) : events),
  );

/** Where the headers are in that list. */
export const createSelectObjectEventsListStickyHeaderIndices = (objectId?: string) =>
  createSelector([createSelectObjectEventsListWithStickyHeaders(objectId)], getStickyHeaderIndices);
