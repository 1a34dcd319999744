import { createSelector } from 'reselect';
import { getCounter } from '@/core/lists';
import type { SliceReducer } from '@/core/reducers';
import {
  createSelectorForResource,
  createSelectorForResourceData,
} from '@/core/resource/selectors';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';
import { selectObjectEventsDataValues, selectObjectEventsList } from './objectEventsList';
import { selectObjectEventsSmartFilterEventStatus } from './objectEventsSmartFilter';

/** What the module of notifications shows. */
export const NOTIFICATIONS_MODULE_RESOURCE_NAME = 'notificationsModule';

export interface NotificationsModuleState {
  /** Empty while none is selected. */
  readonly data: { readonly selectedEventId: string };
  readonly isInitialState: boolean;
  readonly lastModified: number | null;
}

export const INITIAL_STATE: NotificationsModuleState = {
  data: { selectedEventId: '' },
  isInitialState: true,
  lastModified: null,
};

export const CHANGE_SELECTED_EVENT_ID = 'notificationsModule/CHANGE_SELECTED_EVENT_ID';

export const changeNotificationsModuleSelectedEventId = (selectedEventId: string) => ({
  type: CHANGE_SELECTED_EVENT_ID,
  lastModified: Date.now(),
  selectedEventId,
});
export const resetNotificationsModuleSelectedEventId = () =>
  changeNotificationsModuleSelectedEventId('');

export const handleNotificationsModule: SliceReducer<NotificationsModuleState> = (
  state = INITIAL_STATE,
  action,
) => {
  if (action.type !== CHANGE_SELECTED_EVENT_ID) return state;
  const { lastModified, selectedEventId } = action as ReturnType<
    typeof changeNotificationsModuleSelectedEventId
  >;
  return { data: { ...state.data, selectedEventId }, isInitialState: false, lastModified };
};
export const notificationsModuleReducer = {
  [NOTIFICATIONS_MODULE_RESOURCE_NAME]: handleNotificationsModule,
};

export const selectNotificationsModule = createSelectorForResource(
  NOTIFICATIONS_MODULE_RESOURCE_NAME,
  INITIAL_STATE,
);
export const selectNotificationsModuleSelectedEventId = createSelectorForResourceData(
  NOTIFICATIONS_MODULE_RESOURCE_NAME,
  INITIAL_STATE,
  'selectedEventId',
);

/** Says over the list which events it shows, and how many of those that are there. */
export const selectNotificationsModuleHeader = createSelector(
  [
    selectObjectEventsDataValues,
    selectObjectEventsList,
    selectObjectEventsSmartFilterEventStatus,
    selectNavigationMoreMenuItems,
    selectIntlRevision,
  ],
  (events, listedEvents, eventStatus, moreMenuItems) => ({
    counter: getCounter(listedEvents.length, events.length),
    showBackButton: moreMenuItems.includes(NAVIGATOR_MODULE_NAMES.NOTIFICATIONS_MODULE),
    title: translate(`cvl_notifications_type_${eventStatus.toLowerCase()}`),
  }),
);
