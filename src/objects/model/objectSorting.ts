import { compareBy, type SortKey } from '@/core/ranking';
import type { Records } from '@/core/records';
import { getTimeInMs } from '@/intl/model/dates';
import { OBJECT_EVENT_LEVELS_SORT_ORDER } from '@/notifications/model/objectEvents';
import type { EnrichedObject } from './enrichedObject';
import { getObjectAvailabilityStatusSortValue } from './objectAvailability';
import { getObjectClassSortValue, isAsset } from './objectClasses';
import { getObjectLicensePlate, getObjectName, getObjectNumber } from './objectGetters';
import { getObjectStatusSortIndex } from './positionStatus';
import { TPMS_ISSUE_SORT_ORDER } from './tireIssues';

export type ObjectSortKey = SortKey<EnrichedObject>;

/** The highest event level of each object that has events. */
export type EventLevelsByObjectId = Records<string>;

// Compare the label's parts separately: its non-ASCII dash makes comparisons many times slower.
const LABEL_KEYS: readonly ObjectSortKey[] = [
  (object) => getObjectNumber(object) || getObjectName(object),
  // A bare number sorts before the same number with a name.
  (object) => getObjectName(object) || ' ',
];

const SORT_KEYS: Readonly<Record<string, ObjectSortKey | readonly ObjectSortKey[]>> = {
  label: LABEL_KEYS,
  licensePlate: getObjectLicensePlate,
  status: getObjectStatusSortIndex,
  // Assets have no availability.
  availability: (object) =>
    isAsset(object) ? undefined : -getObjectAvailabilityStatusSortValue(object.availabilityStatus),
  eta: ({ eta }) => getTimeInMs(eta) || undefined,
  tpms: ({ topSeverity }) => -TPMS_ISSUE_SORT_ORDER.indexOf(topSeverity),
};

const createEventsKey =
  (eventLevels: EventLevelsByObjectId): ObjectSortKey =>
  ({ objectId }) => {
    const level = eventLevels[objectId];
    return level ? -OBJECT_EVENT_LEVELS_SORT_ORDER.indexOf(level) : undefined;
  };

/** Maps the user's sort criteria to sort keys, in priority order. */
export const createObjectSortKeys = (
  sortings: readonly string[],
  eventLevels: EventLevelsByObjectId,
): readonly ObjectSortKey[] =>
  sortings.flatMap(
    (sorting) => (sorting === 'events' ? createEventsKey(eventLevels) : SORT_KEYS[sorting]) ?? [],
  );

export const compareObjectsByLabel = compareBy(...LABEL_KEYS);
/** Vehicles first. */
export const compareObjectsByObjectClass = compareBy<EnrichedObject>(
  (object) => -getObjectClassSortValue(object),
);
