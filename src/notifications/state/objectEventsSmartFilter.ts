import { createSelector } from 'reselect';
import { getCounterIfFiltered } from '@/core/lists';
import type { State } from '@/core/types';
import type { Period } from '@/intl/model/periods';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import { selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import { createSelectObjectsToPick } from '@/objects/state/objectsToPick';
import type { EventLevels } from '@/vocabulary/objectEvents';
import {
  getObjectEventsRequestQuery,
  OBJECT_EVENT_STATUS,
  type ObjectEventStatus,
} from '../model/objectEvents';

export interface ObjectEventsFilter {
  /** Empty for all levels. */
  readonly eventLevels: readonly EventLevels[];
  readonly eventStatus: ObjectEventStatus;
  /** Searches the object picker. */
  readonly objectsSearchTerm: string;
  readonly searchTerm: string;
  /** `null` means the last seven days, computed when used. */
  readonly selectedInterval: Period | null;
  /** Empty for all objects. */
  readonly selectedObjectIds: readonly string[];
}

const { MAP_MODULE, NOTIFICATIONS_MODULE, OBJECTS_MODULE } = NAVIGATOR_MODULE_NAMES;

const filter = createModuleFilter<ObjectEventsFilter>({
  name: 'objectEventsSmartFilter',
  moduleNames: [OBJECTS_MODULE, MAP_MODULE, NOTIFICATIONS_MODULE],
  initialChoices: {
    eventLevels: [],
    eventStatus: OBJECT_EVENT_STATUS.UNRESOLVED,
    objectsSearchTerm: '',
    searchTerm: '',
    selectedInterval: null,
    selectedObjectIds: [],
  },
  cache: { scope: 'user', omit: ['selectedInterval'] },
});

export const objectEventsSmartFilterSlice = filter.slice;

export const changeObjectEventsSmartFilterEventStatus = filter.createChange(
  'eventStatus',
  'CHANGE_EVENT_STATUS_FILTERS',
);
export const changeObjectEventsSmartFilterFilter = filter.createListToggle(
  'eventLevels',
  'CHANGE_FILTER',
);
export const changeObjectEventsSmartFilterObjectsSearchTerm =
  filter.createChange('objectsSearchTerm');
export const changeObjectEventsSmartFilterSearchTerm = filter.createChange('searchTerm');
export const changeObjectEventsSmartFilterSelectedInterval = filter.createIntervalChange();
export const changeObjectEventsSmartFilterSelectedObjectIds =
  filter.createListToggle('selectedObjectIds');
export const resetObjectEventsSmartFilter = filter.createReset();

export const selectObjectEventsSmartFilterData = filter.selectChoices;
export const selectObjectEventsSmartFilterEventLevels = filter.createSelect('eventLevels');
export const selectObjectEventsSmartFilterEventStatus = filter.createSelect('eventStatus');
export const selectObjectEventsSmartFilterObjectsSearchTerm =
  filter.createSelect('objectsSearchTerm');
export const selectObjectEventsSmartFilterSearchTerm = filter.createSelect('searchTerm');
export const selectObjectEventsSmartFilterSelectedInterval = filter.selectInterval;
export const selectObjectEventsSmartFilterSelectedObjectIds =
  filter.createSelect('selectedObjectIds');

export const selectObjectEventsQuery = createSelector(
  [selectObjectEventsSmartFilterSelectedInterval, selectObjectEventsSmartFilterEventStatus],
  getObjectEventsRequestQuery,
);

export const selectObjectEventsSmartFilterIsInitial = filter.createSelectIsInitial({
  ignore: ['objectsSearchTerm'],
});

const selectIsUnfiltered = filter.createSelectIsInitial({
  ignore: ['objectsSearchTerm', 'searchTerm'],
});

/** A search term alone does not enable the button: it is cleared in its own field. */
export const selectObjectEventsSmartFilterIsResetButtonActive = (state: State): boolean =>
  !selectIsUnfiltered(state);

export const selectObjectEventsSmartFilterSelectedObjectIdsIsInitial = (state: State): boolean =>
  selectObjectEventsSmartFilterSelectedObjectIds(state).length === 0;

export const selectObjectEventsSmartFilterObjects = createSelectObjectsToPick(
  selectObjectEventsSmartFilterObjectsSearchTerm,
);

/** "3/12" if three of twelve objects are selected, "12" if none is. */
export const selectObjectEventsSmartFilterObjectsFilterCounter = (state: State): string =>
  getCounterIfFiltered(
    selectObjectEventsSmartFilterSelectedObjectIds(state).length,
    selectObjectsDataValues(state).length,
  );
