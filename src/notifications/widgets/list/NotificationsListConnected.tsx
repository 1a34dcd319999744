import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { requestObjects } from '@/objects/state/objects';
import { FLOATING_BUTTON_INSET } from '@/ui/controls/floatingActions';
import { NotificationIcon } from '@/ui/icons/NotificationIcon';
import { DayList } from '@/ui/lists/GroupedList';
import type { GroupedRow } from '@/ui/lists/groupRows';
import { ListNotice } from '@/ui/lists/ListNotice';
import { useListResult } from '@/ui/lists/useListResult';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { requestObjectEvents, selectObjectEventsIsTruncated } from '../../state/objectEvents';
import {
  createSelectObjectEventsResult,
  selectObjectEventsListStatus,
} from '../../state/objectEventsList';
import { selectObjectEventsSmartFilterIsInitial } from '../../state/objectEventsSmartFilter';
import { useObjectEvents } from '../useObjectEvents';
import { NotificationsListItem } from './NotificationsListItem';

interface NotificationsListProps {
  /** Lists only this object's events. */
  objectId?: string;
  onSelectionChange: (eventId: string) => void;
  selectedEventId: string;
}

const getKey = ({ eventId }: ObjectEvent) => eventId;
const getTime = ({ eventTime }: ObjectEvent) => eventTime;

export function NotificationsListConnected({
  objectId,
  onSelectionChange,
  selectedEventId,
}: NotificationsListProps) {
  const dispatch = useDispatch();
  const result = useSelector(useMemo(() => createSelectObjectEventsResult(objectId), [objectId]));
  const { events, list, listNumber, searchTerm } = useListResult<
    typeof result,
    GroupedRow<ObjectEvent>
  >(result);
  const status = useSelector(selectObjectEventsListStatus);
  const isInitial = useSelector(selectObjectEventsSmartFilterIsInitial);
  const isTruncated = useSelector(selectObjectEventsIsTruncated);
  useObjectEvents();

  const open = (eventId: string) => {
    onSelectionChange(eventId);
    navigationService.navigate('notificationDetails', { eventId });
  };
  const refresh = () => {
    dispatch(requestObjectEvents());
    if (status === 'failed') dispatch(requestObjects());
  };
  return (
    <>
      {status === 'failed' && events.length > 0 && (
        <ListNotice textKey="app_notifications_outdated" />
      )}
      <DayList
        contentInset={FLOATING_BUTTON_INSET}
        getKey={getKey}
        getTime={getTime}
        hasFailed={status === 'failed'}
        isFetching={status === 'loading'}
        isTruncated={isTruncated}
        items={events}
        key={listNumber}
        noDataIcon={NotificationIcon}
        noDataStringCode={isInitial ? 'mdx_notifications_empty' : 'cvl_notifications_table_empty'}
        onRefresh={refresh}
        ref={list}
        renderItem={(event, isLast) => (
          <NotificationsListItem
            isLast={isLast}
            isSelected={event.eventId === selectedEventId}
            objectEvent={event}
            onSelectionChange={open}
            searchTerm={searchTerm}
            showObjectLabel={!objectId}
          />
        )}
        testId="notifications-list"
      />
    </>
  );
}
