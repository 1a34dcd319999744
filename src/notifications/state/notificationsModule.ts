import { createSelector } from 'reselect';
import { getCounter } from '@/core/lists';
import { createModuleState } from '@/core/resource/createModuleState';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';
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

const selectIsInMore = (state: State): boolean =>
  selectNavigationMoreMenuItems(state).includes(NOTIFICATIONS_MODULE);

/** The list's header: the selected status, and how many of the loaded events are listed. */
export const selectNotificationsModuleHeader = createSelector(
  [
    selectObjectEventsDataValues,
    selectObjectEventsList,
    selectObjectEventsSmartFilterEventStatus,
    selectIsInMore,
    selectIntlRevision,
  ],
  (events, listedEvents, eventStatus, isInMore) => ({
    counter: getCounter(listedEvents.length, events.length),
    showBackButton: isInMore,
    title: formatEventStatus(eventStatus),
  }),
);

/** Within "more", the details lead back to the list rather than to the menu. */
export const selectNotificationsModuleDetailsHeader = createSelector(
  [selectIsInMore, selectNavigationModuleName],
  (isInMore, moduleName) =>
    isInMore && moduleName === NOTIFICATIONS_MODULE
      ? { onPress: () => navigationService.navigateToMain(NOTIFICATIONS_MODULE) }
      : {},
);
