import { createSelector } from 'reselect';
import { getCounter } from '@/core/lists';
import { createModuleState } from '@/core/resource/createModuleState';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';
import { selectObjectEventsDataValues, selectObjectEventsList } from './objectEventsList';
import { selectObjectEventsSmartFilterEventStatus } from './objectEventsSmartFilter';

/** What the module of notifications shows. */
export const NOTIFICATIONS_MODULE_RESOURCE_NAME = 'notificationsModule';

const slice = createModuleState(NOTIFICATIONS_MODULE_RESOURCE_NAME, {
  /** Empty while none is selected. */
  selectedEventId: '',
});

export const notificationsModuleReducer = slice.reducer;

export const changeNotificationsModuleSelectedEventId = slice.createChange('selectedEventId');
export const resetNotificationsModuleSelectedEventId = () =>
  changeNotificationsModuleSelectedEventId('');

export const selectNotificationsModuleSelectedEventId = slice.createSelect('selectedEventId');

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
