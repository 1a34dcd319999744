import { createSelector } from 'reselect';
import { createModuleState } from '@/core/createModuleState';
import { getCounter } from '@/core/lists';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import { selectIsInMore } from '@/navigation/state/tabs';
import { formatEventStatus } from '../model/formatObjectEvent';
import { selectObjectEventsDataValues, selectObjectEventsList } from './objectEventsList';
import { selectObjectEventsSmartFilterEventStatus } from './objectEventsSmartFilter';

const { NOTIFICATIONS_MODULE } = NAVIGATOR_MODULE_NAMES;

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
    selectIntlRevision,
  ],
  (events, listedEvents, eventStatus) => ({
    counter: getCounter(listedEvents.length, events.length),
    title: formatEventStatus(eventStatus),
  }),
);

/** Within "more", the details lead back to the list rather than to the menu. */
export const selectNotificationsModuleDetailsHeader = createSelector(
  [(state: State) => selectIsInMore(state, NOTIFICATIONS_MODULE), selectNavigationModuleName],
  (isInMore, moduleName) =>
    isInMore && moduleName === NOTIFICATIONS_MODULE
      ? { onPress: () => navigationService.navigateToMain(NOTIFICATIONS_MODULE) }
      : {},
);
