import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectAppIsKeyboardVisible, selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { StyledFloatingActionButton } from '@/ui/controls/StyledFloatingActionButton';
import { StyledFloatingActionButtonItem } from '@/ui/controls/StyledFloatingActionButtonItem';
import { StyledSpinner } from '@/ui/controls/StyledSpinner';
import { DoubleCheckmarkIcon } from '@/ui/icons/DoubleCheckmarkIcon';
import { NotificationListResolveItem } from '@/ui/icons/NotificationListResolveItem';
import { SingleCheckmarkIcon } from '@/ui/icons/SingleCheckmarkIcon';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  getObjectEventChange,
  hasAcknowledgeEventControlFlag,
  hasResolveEventControlFlag,
  type ObjectEventChange,
} from '../model/objectEvents';
import {
  changeObjectEvents,
  createSelectIsChangingObjectEvents,
  selectObjectEventsIsTruncated,
} from '../state/objectEvents';
import { createSelectObjectEventsList } from '../state/objectEventsList';

const ITEMS = {
  acknowledge: {
    Icon: SingleCheckmarkIcon,
    isAllowed: hasAcknowledgeEventControlFlag,
    label: 'mdx_notifications_actions_acknowledge_all',
    truncatedLabel: 'app_notifications_acknowledge_listed',
  },
  resolve: {
    Icon: DoubleCheckmarkIcon,
    isAllowed: hasResolveEventControlFlag,
    label: 'mdx_notifications_actions_resolve_all',
    truncatedLabel: 'app_notifications_resolve_listed',
  },
};

function ChangeAllItem({
  change,
  events,
}: {
  change: ObjectEventChange;
  events: readonly ObjectEvent[];
}) {
  const { floatingActionButtonIconFillColor: color } = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isBusy = useSelector(createSelectIsChangingObjectEvents(change));
  const isConnected = useSelector(selectAppNetworkIsConnected);
  const isTruncated = useSelector(selectObjectEventsIsTruncated);
  const { Icon, isAllowed, label, truncatedLabel } = ITEMS[change];
  const allowed = events.filter((event) => isAllowed(event));
  if (allowed.length === 0) return null;
  return (
    <StyledFloatingActionButtonItem
      disabled={isBusy || !isConnected}
      hideOnPress
      label={`${translate(isTruncated ? truncatedLabel : label)} (${allowed.length})`}
      onPress={() => dispatch(changeObjectEvents(allowed, change))}
      onRenderIcon={() =>
        isBusy ? (
          <StyledSpinner color={color} size="small" />
        ) : (
          <Icon fill={color} height="30" width="30" />
        )
      }
      testId={`${change}-object-events-button`}
    />
  );
}

/** Acknowledges or resolves all listed events, or those of one object. */
export function NotificationsFabConnected({ objectId }: { objectId?: string }) {
  const { floatingActionButtonIconFillColor: color } = useTheme();
  const events = useSelector(useMemo(() => createSelectObjectEventsList(objectId), [objectId]));
  const isAcknowledging = useSelector(createSelectIsChangingObjectEvents('acknowledge'));
  const isResolving = useSelector(createSelectIsChangingObjectEvents('resolve'));
  const isKeyboardVisible = useSelector(selectAppIsKeyboardVisible);
  if (isKeyboardVisible || !events.some(getObjectEventChange)) return null;

  const closedIcon =
    isAcknowledging || isResolving ? (
      <StyledSpinner color={color} size="small" />
    ) : (
      <NotificationListResolveItem fill={color} height="25" width="25" />
    );
  return (
    <StyledFloatingActionButton onRenderIcon={({ isOpen }) => (isOpen ? undefined : closedIcon)}>
      <ChangeAllItem change="acknowledge" events={events} />
      <ChangeAllItem change="resolve" events={events} />
    </StyledFloatingActionButton>
  );
}
