import { createSelector } from 'reselect';
import { addOrRemoveString, getCounterIfFiltered } from '@/core/lists';
import { isEmpty, isEqual, omit } from '@/core/records';
import type { SliceReducer } from '@/core/reducers';
import type { Records } from '@/core/resource/resourceState';
import { createSelectorForResource } from '@/core/resource/selectors';
import type { AnyAction, State } from '@/core/types';
import { getChosenInterval, getLast7Days, type Interval } from '@/intl/model/intervals';
import { type ModuleName, NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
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

export interface ObjectEventsSmartFilterState {
  /** By the name of their module. */
  readonly data: Records<ObjectEventsFilter>;
  readonly isInitialState: boolean;
  readonly lastModified: number | null;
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

export const INITIAL_STATE: ObjectEventsSmartFilterState = {
  data: {
    [MAP_MODULE]: INITIAL_FILTER,
    [NOTIFICATIONS_MODULE]: INITIAL_FILTER,
    [OBJECTS_MODULE]: INITIAL_FILTER,
  },
  isInitialState: true,
  lastModified: null,
};

export const CHANGE_EVENT_STATUS_FILTERS = 'objectEventsSmartFilter/CHANGE_EVENT_STATUS_FILTERS';
export const CHANGE_FILTER = 'objectEventsSmartFilter/CHANGE_FILTER';
export const CHANGE_OBJECTS_SEARCH_TERM = 'objectEventsSmartFilter/CHANGE_OBJECTS_SEARCH_TERM';
export const CHANGE_SEARCH_TERM = 'objectEventsSmartFilter/CHANGE_SEARCH_TERM';
export const CHANGE_SELECTED_INTERVAL = 'objectEventsSmartFilter/CHANGE_SELECTED_INTERVAL';
export const CHANGE_SELECTED_OBJECT_IDS = 'objectEventsSmartFilter/CHANGE_SELECTED_OBJECT_IDS';
export const RESET = 'objectEventsSmartFilter/RESET';

/** Asks for a change in the module that the user is in. */
const request = <Fields extends object>(type: string, fields: Fields) => ({
  ...fields,
  lastModified: Date.now(),
  type: `${type}_SAGA`,
});

export const changeObjectEventsSmartFilterEventStatus = (eventStatus: ObjectEventStatus) =>
  request(CHANGE_EVENT_STATUS_FILTERS, { eventStatus });
/** Without a value the level changes sides. */
export const changeObjectEventsSmartFilterFilter = (
  eventLevel: EventLevels,
  filterValue?: boolean,
) => request(CHANGE_FILTER, { eventLevel, filterValue });
export const changeObjectEventsSmartFilterObjectsSearchTerm = (objectsSearchTerm: string) =>
  request(CHANGE_OBJECTS_SEARCH_TERM, { objectsSearchTerm });
export const changeObjectEventsSmartFilterSearchTerm = (searchTerm: string) =>
  request(CHANGE_SEARCH_TERM, { searchTerm });
export const changeObjectEventsSmartFilterSelectedInterval = (interval: Interval) =>
  request(CHANGE_SELECTED_INTERVAL, {
    selectedInterval: isEqual(interval, getLast7Days()) ? null : interval,
  });
/** Adds the object to the chosen ones, or takes it out. */
export const changeObjectEventsSmartFilterSelectedObjectIds = (selectedObjectId: string) =>
  request(CHANGE_SELECTED_OBJECT_IDS, { selectedObjectId });
export const resetObjectEventsSmartFilter = (moduleName?: ModuleName) =>
  request(RESET, { moduleName });

/** What replaces a field with the action's own. */
const FIELDS: Readonly<Record<string, keyof ObjectEventsFilter>> = {
  [CHANGE_EVENT_STATUS_FILTERS]: 'eventStatus',
  [CHANGE_OBJECTS_SEARCH_TERM]: 'objectsSearchTerm',
  [CHANGE_SEARCH_TERM]: 'searchTerm',
  [CHANGE_SELECTED_INTERVAL]: 'selectedInterval',
};

function getChange(filter: ObjectEventsFilter, action: AnyAction): Partial<ObjectEventsFilter> {
  switch (action.type) {
    case CHANGE_FILTER: {
      const eventLevel = action.eventLevel as EventLevels;
      const others = filter.eventLevels.filter((level) => level !== eventLevel);
      const isWanted = action.filterValue ?? others.length === filter.eventLevels.length;
      return { eventLevels: isWanted ? [...others, eventLevel] : others };
    }
    case CHANGE_SELECTED_OBJECT_IDS: {
      const id = action.selectedObjectId as string;
      return { selectedObjectIds: addOrRemoveString(filter.selectedObjectIds, id) };
    }
    case RESET:
      return INITIAL_FILTER;
    default: {
      const field = FIELDS[action.type];
      return field ? { [field]: action[field] } : {};
    }
  }
}

export const handleObjectEventsSmartFilter: SliceReducer<ObjectEventsSmartFilterState> = (
  state = INITIAL_STATE,
  action,
) => {
  const moduleName = String(action.moduleName);
  const filter = state.data[moduleName];
  if (!filter) return state;
  const change = getChange(filter, action);
  if (isEmpty(change)) return state;
  return {
    data: { ...state.data, [moduleName]: { ...filter, ...change } },
    isInitialState: false,
    lastModified: action.lastModified as number,
  };
};

export const objectEventsSmartFilterReducer = {
  [OBJECT_EVENTS_SMART_FILTER_RESOURCE_NAME]: handleObjectEventsSmartFilter,
};

export const selectObjectEventsSmartFilter = createSelectorForResource(
  OBJECT_EVENTS_SMART_FILTER_RESOURCE_NAME,
  INITIAL_STATE,
);

/** The filter of the module that the user is in; what the device has not kept is as at first. */
export const selectObjectEventsSmartFilterData = createSelector(
  [selectObjectEventsSmartFilter, selectNavigationModuleName],
  ({ data }, moduleName): ObjectEventsFilter => ({ ...INITIAL_FILTER, ...data[moduleName] }),
);

const selectField =
  <Key extends keyof ObjectEventsFilter>(key: Key) =>
  (state: State): ObjectEventsFilter[Key] =>
    selectObjectEventsSmartFilterData(state)[key];

export const selectObjectEventsSmartFilterEventLevels = selectField('eventLevels');
export const selectObjectEventsSmartFilterEventStatus = selectField('eventStatus');
export const selectObjectEventsSmartFilterObjectsSearchTerm = selectField('objectsSearchTerm');
export const selectObjectEventsSmartFilterSearchTerm = selectField('searchTerm');
export const selectObjectEventsSmartFilterSelectedObjectIds = selectField('selectedObjectIds');

/** Midnight where the device is: with another one the usual period has moved on. */
export const selectStartOfToday = (_: State): number => new Date().setHours(0, 0, 0, 0);

export const selectObjectEventsSmartFilterSelectedInterval = createSelector(
  [selectField('selectedInterval'), selectStartOfToday],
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
  (slice) => ({
    ...slice,
    data: Object.fromEntries(
      Object.entries(slice.data).map(([name, filter]) => [name, omit(filter, 'selectedInterval')]),
    ),
  }),
);
