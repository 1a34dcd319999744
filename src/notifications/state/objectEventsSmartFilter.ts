import { createSelector } from 'reselect';
import { addOrRemoveString, getCounterIfFiltered } from '@/core/lists';
import { isEqual, omit } from '@/core/records';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import { getChosenInterval, getLast7Days, type Interval } from '@/intl/model/intervals';
import { selectStartOfToday } from '@/intl/state/clock';
import { createModuleRequest } from '@/navigation/model/moduleRequests';
import { type ModuleName, NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { createSelectObjectsToPick } from '@/objects/state/objectsToPick';
import type { EventLevels } from '@/vocabulary/objectEvents';
import {
  getObjectEventsRequestQuery,
  OBJECT_EVENT_STATUS,
  type ObjectEventStatus,
} from '../model/objectEvents';

/** Which events the user wants to see, in each module that lists them. */
export const OBJECT_EVENTS_SMART_FILTER_RESOURCE_NAME = 'objectEventsSmartFilter';

export interface ObjectEventsFilter {
  /** Empty for all levels. */
  readonly eventLevels: readonly EventLevels[];
  readonly eventStatus: ObjectEventStatus;
  /** In the list of objects to choose from. */
  readonly objectsSearchTerm: string;
  readonly searchTerm: string;
  /** Null for the last seven days, whichever these are when it matters. */
  readonly selectedInterval: Interval | null;
  /** Empty for all objects. */
  readonly selectedObjectIds: readonly string[];
}

const INITIAL_FILTER: ObjectEventsFilter = {
  eventLevels: [],
  eventStatus: OBJECT_EVENT_STATUS.UNRESOLVED,
  objectsSearchTerm: '',
  searchTerm: '',
  selectedInterval: null,
  selectedObjectIds: [],
};

const { MAP_MODULE, NOTIFICATIONS_MODULE, OBJECTS_MODULE } = NAVIGATOR_MODULE_NAMES;

export const CHANGE_EVENT_STATUS_FILTERS = 'objectEventsSmartFilter/CHANGE_EVENT_STATUS_FILTERS';
export const CHANGE_FILTER = 'objectEventsSmartFilter/CHANGE_FILTER';
export const CHANGE_OBJECTS_SEARCH_TERM = 'objectEventsSmartFilter/CHANGE_OBJECTS_SEARCH_TERM';
export const CHANGE_SEARCH_TERM = 'objectEventsSmartFilter/CHANGE_SEARCH_TERM';
export const CHANGE_SELECTED_INTERVAL = 'objectEventsSmartFilter/CHANGE_SELECTED_INTERVAL';
export const CHANGE_SELECTED_OBJECT_IDS = 'objectEventsSmartFilter/CHANGE_SELECTED_OBJECT_IDS';
export const RESET = 'objectEventsSmartFilter/RESET';

export const changeObjectEventsSmartFilterEventStatus = (eventStatus: ObjectEventStatus) =>
  createModuleRequest(CHANGE_EVENT_STATUS_FILTERS, { eventStatus });
/** Without a value the level changes sides. */
export const changeObjectEventsSmartFilterFilter = (
  eventLevel: EventLevels,
  filterValue?: boolean,
) => createModuleRequest(CHANGE_FILTER, { eventLevel, filterValue });
export const changeObjectEventsSmartFilterObjectsSearchTerm = (objectsSearchTerm: string) =>
  createModuleRequest(CHANGE_OBJECTS_SEARCH_TERM, { objectsSearchTerm });
export const changeObjectEventsSmartFilterSearchTerm = (searchTerm: string) =>
  createModuleRequest(CHANGE_SEARCH_TERM, { searchTerm });
export const changeObjectEventsSmartFilterSelectedInterval = (interval: Interval) =>
  createModuleRequest(CHANGE_SELECTED_INTERVAL, {
    selectedInterval: isEqual(interval, getLast7Days()) ? null : interval,
  });
/** Adds the object to the chosen ones, or takes it out. */
export const changeObjectEventsSmartFilterSelectedObjectIds = (selectedObjectId: string) =>
  createModuleRequest(CHANGE_SELECTED_OBJECT_IDS, { selectedObjectId });
export const resetObjectEventsSmartFilter = (moduleName?: ModuleName) =>
  createModuleRequest(RESET, { moduleName });

const slice = createModuleFilter<ObjectEventsFilter>({
  resourceName: OBJECT_EVENTS_SMART_FILTER_RESOURCE_NAME,
  moduleNames: [OBJECTS_MODULE, MAP_MODULE, NOTIFICATIONS_MODULE],
  initialChoices: INITIAL_FILTER,
  changes: {
    [CHANGE_EVENT_STATUS_FILTERS]: 'eventStatus',
    [CHANGE_OBJECTS_SEARCH_TERM]: 'objectsSearchTerm',
    [CHANGE_SEARCH_TERM]: 'searchTerm',
    [CHANGE_SELECTED_INTERVAL]: 'selectedInterval',
    [CHANGE_FILTER]: ({ eventLevels }, action) => {
      const eventLevel = action.eventLevel as EventLevels;
      const others = eventLevels.filter((level) => level !== eventLevel);
      const isWanted = action.filterValue ?? others.length === eventLevels.length;
      return { eventLevels: isWanted ? [...others, eventLevel] : others };
    },
    [CHANGE_SELECTED_OBJECT_IDS]: ({ selectedObjectIds }, { selectedObjectId }) =>
      isValidString(selectedObjectId)
        ? { selectedObjectIds: addOrRemoveString(selectedObjectIds, selectedObjectId) }
        : undefined,
    [RESET]: () => INITIAL_FILTER,
  },
});

export const objectEventsSmartFilterReducer = slice.reducer;

export const selectObjectEventsSmartFilter = slice.select;

/** The filter of the module that the user is in; what the device has not kept is as at first. */
export const selectObjectEventsSmartFilterData = slice.selectChoices;

export const selectObjectEventsSmartFilterEventLevels = slice.createSelect('eventLevels');
export const selectObjectEventsSmartFilterEventStatus = slice.createSelect('eventStatus');
export const selectObjectEventsSmartFilterObjectsSearchTerm =
  slice.createSelect('objectsSearchTerm');
export const selectObjectEventsSmartFilterSearchTerm = slice.createSelect('searchTerm');
export const selectObjectEventsSmartFilterSelectedObjectIds =
  slice.createSelect('selectedObjectIds');

export const selectObjectEventsSmartFilterSelectedInterval = createSelector(
  [slice.createSelect('selectedInterval'), selectStartOfToday],
  (selectedInterval) => getChosenInterval(selectedInterval),
);

/** What the service is asked for. */
export const selectObjectEventsQuery = createSelector(
  [selectObjectEventsSmartFilterSelectedInterval, selectObjectEventsSmartFilterEventStatus],
  getObjectEventsRequestQuery,
);

/** Whether the list shows what it shows to everybody at first. */
export const selectObjectEventsSmartFilterIsInitial = createSelector(
  [selectObjectEventsSmartFilterData],
  (filter) => isEqual({ ...filter, objectsSearchTerm: '' }, INITIAL_FILTER),
);

/** A search is no filter: it is ended where it is typed. */
export const selectObjectEventsSmartFilterIsResetButtonActive = createSelector(
  [selectObjectEventsSmartFilterData],
  (filter) => !isEqual({ ...filter, objectsSearchTerm: '', searchTerm: '' }, INITIAL_FILTER),
);

export const selectObjectEventsSmartFilterSelectedObjectIdsIsInitial = (state: State): boolean =>
  selectObjectEventsSmartFilterSelectedObjectIds(state).length === 0;

/** The objects to choose from. */
export const selectObjectEventsSmartFilterObjects = createSelectObjectsToPick(
  selectObjectEventsSmartFilterObjectsSearchTerm,
);

/** How many objects are chosen of how many; "12" while all are shown. */
export const selectObjectEventsSmartFilterObjectsFilterCounter = createSelector(
  [selectObjectEventsSmartFilterSelectedObjectIds, selectObjectsData],
  (selectedObjectIds, objects) =>
    getCounterIfFiltered(selectedObjectIds.length, Object.keys(objects).length),
);

/** As the device keeps it: a period that was chosen once would be an old one after a restart. */
export const selectObjectEventsSmartFilterCache = createSelector(
  [selectObjectEventsSmartFilter],
  (state) => ({
    ...state,
    data: Object.fromEntries(
      Object.entries(state.data).map(([name, filter]) => [name, omit(filter, 'selectedInterval')]),
    ),
  }),
);
