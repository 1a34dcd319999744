/*
 * Shows one event on a map, with a card of details and the area that its message refers to. The
 * screen takes the event id from its parameters and gets the event through `useOpenedEvent`. Until
 * there is an event, `MissingEvent` stands in its place, either loading or offering a retry.
 * Leaving the screen clears the selected event.
 */
import { useDispatch, useSelector } from 'react-redux';
import { resetMapModuleSelectedEventId } from '@/map/state/mapModule';
import { MapWithDetails } from '@/map/widgets/MapWithDetails';
import type { ScreenProps } from '@/navigation/model/params';
import { useScreenFocus } from '@/navigation/widgets/useScreenFocus';
import { resetObjectsModuleSelectedEventId } from '@/objects/state/objectsModule';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { getObjectEventAreaId } from '../model/objectEvents';
import {
  resetNotificationsModuleSelectedEventId,
  selectNotificationsModuleDetailsHeader,
} from '../state/notificationsModule';
import {
  createSelectHasObjectEventFailed,
  requestObjectEventByEventId,
} from '../state/objectEvents';
import { AreaShapeConnected } from '../widgets/details/AreaShapeConnected';
import { NotificationCard } from '../widgets/details/NotificationCard';
import { NotificationMarker } from '../widgets/details/NotificationMarker';
import { useOpenedEvent } from '../widgets/details/useOpenedEvent';
import { useRelatedRecords } from '../widgets/details/useRelatedRecords';

function MissingEvent({ eventId }: { eventId: string }) {
  const dispatch = useDispatch();
  // Shows the loading screen until the request for this id is known to have failed. Retrying
  // dispatches the request again under the same id.
  return useSelector(createSelectHasObjectEventFailed(eventId)) ? (
    <LoadFailure onRetry={() => dispatch(requestObjectEventByEventId(eventId))} />
  ) : (
    <LoadingScreen />
  );
}

/**
 * Separate from the screen because hooks cannot be called conditionally: here `useRelatedRecords`
 * can rely on having an event.
 */
function NotificationDetails({ event }: { event: ObjectEvent }) {
  useRelatedRecords(event);
  return (
    <MapWithDetails details={<NotificationCard event={event} />} fitToPositions={[event.position]}>
      <NotificationMarker event={event} />
      <AreaShapeConnected areaId={getObjectEventAreaId(event)} />
    </MapWithDetails>
  );
}

export default function NotificationsDetails({ eventId }: ScreenProps<'notificationDetails'>) {
  const dispatch = useDispatch();
  const event = useOpenedEvent(eventId);
  const header = useSelector(selectNotificationsModuleDetailsHeader);
  // The map, notifications and objects modules each keep a selected event id. They are reset
  // together, so none of them still points to this event after the screen is left.
  useScreenFocus({
    onDidBlur: () => {
      dispatch(resetMapModuleSelectedEventId());
      dispatch(resetNotificationsModuleSelectedEventId());
      dispatch(resetObjectsModuleSelectedEventId());
    },
  });
  // The header stays in place while the event is missing, then without an object id. The key
  // remounts the details when another event is opened, so no state carries over from the former
  // one.
  return (
    <StyledSafeAreaView>
      <ObjectHeaderConnected {...header} objectId={event?.objectId} />
      {event ? (
        <NotificationDetails event={event} key={eventId} />
      ) : (
        <MissingEvent eventId={eventId} />
      )}
    </StyledSafeAreaView>
  );
}
