/*
 * Holds the rules for object events that need no store: which change an event offers, how events
 * and levels are ordered, which events pass the filter and how they are requested. The query and
 * `createObjectEventsFilter` both work from an interval and a status, one for the server and one
 * for events already loaded. Levels and selected objects are checked only by the filter, so
 * changing them needs no new query.
 */
import { createRecordPermissionCheck } from '@/account/model/recordPermissions';
import { compareNumbers } from '@/core/comparators';
import type { Query } from '@/core/resource/actions';
import type { ValueOf } from '@/core/types';
import { getTimeInMs } from '@/intl/model/dates';
import { type Interval, intervalToString } from '@/intl/model/intervals';
import { ControlFlags } from '@/vocabulary/controlFlags';
import { EventLevels, type ObjectEvent } from '@/vocabulary/objectEvents';

/** Lowest first. */
export const OBJECT_EVENT_LEVELS_SORT_ORDER: readonly string[] = Object.values(EventLevels);

/**
 * The filter screen shows its options in the order given here.
 */
export const OBJECT_EVENT_STATUS = {
  ALL: 'ALL',
  RESOLVED: 'RESOLVED',
  UNRESOLVED: 'UNRESOLVED',
} as const;
export type ObjectEventStatus = ValueOf<typeof OBJECT_EVENT_STATUS>;

export type ObjectEventChange = 'acknowledge' | 'resolve';

export const hasAcknowledgeEventControlFlag = createRecordPermissionCheck(
  ControlFlags.ACKNOWLEDGE_EVENT,
);
export const hasResolveEventControlFlag = createRecordPermissionCheck(ControlFlags.RESOLVE_EVENT);

/** The action that an event offers. Only its flags decide, and resolving takes precedence. */
export function getObjectEventChange(event: ObjectEvent): ObjectEventChange | undefined {
  // An event with both flags offers only `resolve`.
  if (hasResolveEventControlFlag(event)) return 'resolve';
  return hasAcknowledgeEventControlFlag(event) ? 'acknowledge' : undefined;
}

/** Badges count only the events that the user can act on. */
export const filterObjectEventByValidCountControlFlags = (event: ObjectEvent): boolean =>
  getObjectEventChange(event) !== undefined;

export const getObjectEventAreaId = (event: ObjectEvent | undefined): string =>
  event?.eventMessage?.params?.areaId ?? '';
export const getObjectEventOrderId = (event: ObjectEvent | undefined): string =>
  event?.eventMessage?.params?.orderId ?? '';

/**
 * A missing or unknown level has rank -1, below the known ones, so it comes last when higher
 * levels are first.
 */
const getLevelRank = (level: string | undefined): number =>
  OBJECT_EVENT_LEVELS_SORT_ORDER.indexOf(level ?? '');

/** Higher levels first. */
export const compareObjectEventLevels = (a: string | undefined, b: string | undefined): number =>
  compareNumbers(getLevelRank(b), getLevelRank(a));

/**
 * `NaN` in a comparison would upset the sort. `Number.MAX_VALUE` puts such values on top, and two
 * of them subtract to 0, whereas `Infinity` minus itself would be `NaN` again.
 */
const toSortKey = (value: number): number => (Number.isNaN(value) ? Number.MAX_VALUE : value);

/** Newest first. Events without a time may be current, so they sort to the top. */
export function sortObjectEvents(events: readonly ObjectEvent[]): ObjectEvent[] {
  // `map` makes a new array, so the given one keeps its order, and dates are parsed once per event
  // instead of at each comparison. At equal times the higher id comes first: 78 before 77.
  return events
    .map((event) => ({
      event,
      id: toSortKey(Number(event.eventId)),
      time: toSortKey(getTimeInMs(event.eventTime)),
    }))
    .sort((a, b) => b.time - a.time || b.id - a.id)
    .map(({ event }) => event);
}

export interface ObjectEventsCriteria {
  /** Empty for all levels. */
  readonly eventLevels: readonly string[];
  /**
   * Compared with the event's `resolved` flag; whether it was acknowledged plays no part.
   */
  readonly eventStatus: ObjectEventStatus;
  readonly interval: Interval;
  /** Empty for all objects. */
  readonly selectedObjectIds: readonly string[];
}

/**
 * Returns a predicate that can be used for many events: the sets and the interval's limits are
 * worked out once. Conditions are combined, so an event has to meet them all.
 */
export function createObjectEventsFilter({
  eventLevels,
  eventStatus,
  interval,
  selectedObjectIds,
}: ObjectEventsCriteria): (event: ObjectEvent) => boolean {
  const levels = new Set(eventLevels);
  const objectIds = new Set(selectedObjectIds);
  const start = getTimeInMs(interval.start);
  const end = getTimeInMs(interval.end);
  return ({ eventTime, objectId, originalEventLevel, resolved }) => {
    if (objectIds.size > 0 && !objectIds.has(objectId)) return false;
    if (levels.size > 0 && !levels.has(originalEventLevel)) return false;
    if (eventStatus === OBJECT_EVENT_STATUS.RESOLVED && !resolved) return false;
    if (eventStatus === OBJECT_EVENT_STATUS.UNRESOLVED && resolved) return false;
    const time = getTimeInMs(eventTime);
    // Both ends are inclusive. The negated form matters if `end` is `NaN`: the comparison is then
    // false, and the interval has no upper limit. An event whose time is `NaN` fails the first
    // check and is left out.
    return time >= start && !(time > end);
  };
}

/**
 * A list this long may be incomplete, so the user is told after resolving its events that more may
 * be left.
 */
export const OBJECT_EVENTS_LIMIT = 1000;

/**
 * `ALL` sets no value, because either `true` or `false` would exclude half of the states.
 */
const RESOLVED_PARAMETERS = { ALL: undefined, RESOLVED: true, UNRESOLVED: false } as const;

/**
 * Asks for the newest first, so the limit cuts off older events. Callers that pass no status, such
 * as the count, get only unresolved ones.
 */
export const getObjectEventsRequestQuery = (
  interval: Interval,
  status: ObjectEventStatus = OBJECT_EVENT_STATUS.UNRESOLVED,
): Query => ({
  orderBy: '-eventTime',
  'eventTime-interval': intervalToString(interval) || undefined,
  resolved: RESOLVED_PARAMETERS[status],
  limit: OBJECT_EVENTS_LIMIT,
});
