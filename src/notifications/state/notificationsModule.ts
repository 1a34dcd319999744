import { createSelector } from 'reselect';
import { getCounter } from '@/core/lists';
import { createModuleState } from '@/core/resource/createModuleState';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';
import { selectObjectEventsDataValues, selectObjectEventsList } from './objectEventsList';
import { selectObjectEventsSmartFilterEventStatus } from './objectEventsSmartFilter';

/** The selection in the notifications tab. */
const notificationsModule = createModuleState({
  name: 'notificationsModule',
  initialData: {
    /** Empty while none is selected. */
    selectedEventId: '',
  },
  cache: { scope: 'user' },
});

export const notificationsModuleSlice = notificationsModule.slice;

export const changeNotificationsModuleSelectedEventId =
  notificationsModule.createChange('selectedEventId');
export const resetNotificationsModuleSelectedEventId = () =>
  changeNotificationsModuleSelectedEventId('');

export const selectNotificationsModuleSelectedEventId =
  notificationsModule.createSelect('selectedEventId');

/** The list's header: the selected status, and how many of the loaded events are listed. */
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
