import { selectedEvent } from '@/map/state/detailsSelection';
import { useDetailsSelection } from '@/map/widgets/useDetailsSelection';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { NotificationsListConnected } from './list/NotificationsListConnected';
import { NotificationsFabConnected } from './NotificationsFabConnected';
import { NotificationsSearchBarConnected } from './NotificationsSearchBarConnected';

export function ObjectDetailsTabNotifications({ objectId }: { objectId: string }) {
  const [selectedEventId, selectEvent] = useDetailsSelection(selectedEvent);
  return (
    <StyledTabContent testId="object-details-tab-notifications">
      <NotificationsSearchBarConnected objectId={objectId} />
      <NotificationsListConnected
        objectId={objectId}
        onSelectionChange={selectEvent}
        selectedEventId={selectedEventId}
      />
      <NotificationsFabConnected objectId={objectId} />
    </StyledTabContent>
  );
}
