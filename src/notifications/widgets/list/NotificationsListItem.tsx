import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import { useIntl } from '@/intl/model/useIntl';
import { ObjectAssignmentListElementConnected } from '@/objects/widgets/ObjectAssignmentListElementConnected';
import { PositionIcon } from '@/ui/icons/PositionIcon';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { StyledListItemText } from '@/ui/lists/StyledListItemText';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import { StyledSwipeRow } from '@/ui/lists/StyledSwipeRow';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  formatObjectEventListTime,
  formatObjectEventLocation,
  formatObjectEventMessage,
} from '../../model/formatObjectEvent';
import { getObjectEventChange } from '../../model/objectEvents';
import { useObjectEventAction } from '../useObjectEventAction';
import { NotificationCircleIcon } from './NotificationCircleIcon';
import { NotificationsListItemResolveConnected } from './NotificationsListItemResolveConnected';

interface BodyProps {
  objectEvent: ObjectEvent;
  searchTerm: string;
  showObjectLabel: boolean;
}

function Body({ objectEvent, searchTerm, showObjectLabel }: BodyProps) {
  const { localize } = useIntl();
  const formatKnownAddress = useSelector(selectFormatKnownAddress);
  return (
    <>
      <View style={styles.titleLine}>
        <StyledListItemTitle numberOfLines={2} searchTerm={searchTerm}>
          {localize(formatObjectEventMessage, objectEvent)}
        </StyledListItemTitle>
        <StyledListItemText numberOfLines={1} searchTerm={searchTerm} style={styles.time}>
          {localize(formatObjectEventListTime, objectEvent)}
        </StyledListItemText>
      </View>
      {showObjectLabel && (
        <ObjectAssignmentListElementConnected
          objectId={objectEvent.objectId}
          searchTerm={searchTerm}
        />
      )}
      <StyledListItemBodyRow
        icon={<PositionIcon />}
        searchTerm={searchTerm}
        text={localize(formatObjectEventLocation, objectEvent, formatKnownAddress)}
      />
    </>
  );
}

interface NotificationsListItemProps extends BodyProps {
  isLast: boolean;
  isSelected: boolean;
  onSelectionChange: (eventId: string) => void;
}

export function NotificationsListItem({
  isLast,
  isSelected,
  objectEvent,
  onSelectionChange,
  searchTerm,
  showObjectLabel,
}: NotificationsListItemProps) {
  const { eventId } = objectEvent;
  const change = getObjectEventChange(objectEvent);
  const { disabled, label, onPress } = useObjectEventAction(eventId, change ?? 'resolve');
  return (
    <StyledSwipeRow
      disabled={!change}
      onRenderHiddenItem={() =>
        change && <NotificationsListItemResolveConnected change={change} eventId={eventId} />
      }
    >
      <StyledListItem
        accessibilityAction={change && !disabled ? { label, onPress } : undefined}
        isLast={isLast}
        isSelected={isSelected}
        onSelectionChange={onSelectionChange}
        onSelectionChangeProperty={eventId}
        renderBody={() => (
          <Body
            objectEvent={objectEvent}
            searchTerm={searchTerm}
            showObjectLabel={showObjectLabel}
          />
        )}
        renderFigure={() => <NotificationCircleIcon objectEvent={objectEvent} />}
        testId="notifications-list-item"
      />
    </StyledSwipeRow>
  );
}

const styles = StyleSheet.create({
  titleLine: { alignItems: 'baseline', flexDirection: 'row', gap: 8 },
  time: { flexShrink: 0, marginLeft: 'auto' },
});
