import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { showToast } from '@/core/state/toast';
import type { State } from '@/core/types';
import { navigationService } from '@/navigation/model/navigationService';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  createSelectIsObjectEventGone,
  createSelectObjectEventByEventId,
  keepObjectEvent,
  requestObjectEventByEventId,
  selectObjectEventsData,
} from '../../state/objectEvents';

/**
 * The event of a details screen. One that leaves the list, as a resolved one does, stays and is
 * refetched by its id. The screen closes only if the service no longer has it.
 */
export function useOpenedEvent(eventId: string): ObjectEvent | undefined {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isListed = useSelector((state: State) => eventId in selectObjectEventsData(state));
  const isGone = useSelector(createSelectIsObjectEventGone(eventId));

  useEffect(() => {
    if (!isFocused) return;
    if (isGone) {
      dispatch(showToast('app_notification_gone', 'info'));
      navigationService.back();
    } else {
      dispatch(isListed ? keepObjectEvent(eventId) : requestObjectEventByEventId(eventId));
    }
  }, [dispatch, eventId, isFocused, isGone, isListed]);
  return useSelector(createSelectObjectEventByEventId(eventId));
}
