/*
 * Lets the user choose the period, levels and status of the notifications to show, and also the
 * vehicles when the filter covers more than one. Each section reads its value from the smart
 * filter's state and dispatches a change as soon as the user makes it, so there is no separate
 * step to apply them. The sections share nothing but that state and can be changed on their own.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectHasAssetsControlFlag } from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useFamilyRoute } from '@/navigation/widgets/useFamilyRoute';
import { useTheme } from '@/theme/ThemeContext';
import { HistoryPeriodFilter } from '@/trips/widgets/HistoryPeriodFilter';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';
import { EventLevels } from '@/vocabulary/objectEvents';
import { formatEventLevel, formatEventStatus } from '../model/formatObjectEvent';
import { compareObjectEventLevels, OBJECT_EVENT_STATUS } from '../model/objectEvents';
import {
  changeObjectEventsSmartFilterEventStatus,
  changeObjectEventsSmartFilterFilter,
  changeObjectEventsSmartFilterSelectedInterval,
  selectObjectEventsSmartFilterEventLevels,
  selectObjectEventsSmartFilterEventStatus,
  selectObjectEventsSmartFilterObjectsFilterCounter,
  selectObjectEventsSmartFilterSelectedInterval,
  selectObjectEventsSmartFilterSelectedObjectIdsIsInitial,
} from '../state/objectEventsSmartFilter';
import { NotificationsFilterScreenConnected } from '../widgets/NotificationsFilterScreenConnected';
import { NotificationsIcon } from '../widgets/NotificationsIcon';

/**
 * Highest level first, the reverse of the order in `EventLevels`. `Object.values` returns a new
 * array, so sorting it in place does not affect the vocabulary.
 */
const LEVELS = Object.values(EventLevels).sort(compareObjectEventLevels);

function VehiclesButton() {
  const { translate } = useIntl();
  const hasAssets = useSelector(selectHasAssetsControlFlag);
  // The props call `useSelector` directly, so this element must be rendered unconditionally; an
  // early return above it would break the order of hooks. The button is marked active as soon as
  // the selected objects differ from their initial state.
  return (
    <SmartFilterShowScreenButton
      counter={useSelector(selectObjectEventsSmartFilterObjectsFilterCounter)}
      onPress={() => navigationService.navigate('notifications/filter/objects')}
      showFilterActive={!useSelector(selectObjectEventsSmartFilterSelectedObjectIdsIsInitial)}
      text={translate(hasAssets ? 'cvl_vehicles_and_assets' : 'cvl_vehicles')}
    />
  );
}

function NotificationsPeriodFilter() {
  const dispatch = useDispatch();
  // The value comes straight from the store, so the control shows a new period only once the
  // dispatched change has been stored.
  return (
    <HistoryPeriodFilter
      maxRangeDuration={31}
      onChangeInterval={(value) => dispatch(changeObjectEventsSmartFilterSelectedInterval(value))}
      value={useSelector(selectObjectEventsSmartFilterSelectedInterval)}
    />
  );
}

function NotificationsEventLevelFilter() {
  const theme = useTheme();
  const { localize, translate } = useIntl();
  const dispatch = useDispatch();
  // Several levels can be selected at once. An empty selection lets events of any level pass,
  // although no button is then highlighted.
  const selectedLevels = useSelector(selectObjectEventsSmartFilterEventLevels);
  return (
    <LabelButtonGroup
      buttons={LEVELS.map((level) => ({
        icon: (
          <NotificationsIcon
            eventLevel={level}
            height={theme.smartFilterButtonGroupIconHeight}
            width={theme.smartFilterButtonGroupIconWidth}
          />
        ),
        isActive: selectedLevels.includes(level),
        // Sends only the pressed level; the new selection is worked out in the state, not here.
        onPress: () => dispatch(changeObjectEventsSmartFilterFilter(level)),
        text: localize(formatEventLevel, level),
      }))}
      headline={translate('rv_eventlevel')}
    />
  );
}

function NotificationsEventStatusFilter() {
  const { localize, translate } = useIntl();
  const dispatch = useDispatch();
  // Holds exactly one status, unlike the levels, which is why the buttons below are of the radio
  // type. "No restriction" is a choice of its own, `ALL`.
  const selectedStatus = useSelector(selectObjectEventsSmartFilterEventStatus);
  return (
    <LabelButtonGroup
      buttons={Object.values(OBJECT_EVENT_STATUS).map((status) => ({
        isActive: status === selectedStatus,
        // Sends the value from `OBJECT_EVENT_STATUS`, not the translated label, so the stored
        // filter does not depend on the language.
        onPress: () => dispatch(changeObjectEventsSmartFilterEventStatus(status)),
        text: localize(formatEventStatus, status),
      }))}
      buttonType={LABEL_BUTTON_TYPES.RADIO}
      headline={translate('rv_status')}
    />
  );
}

/** Edits the open module's filter. The list fetches a new period or status when it regains focus. */
export default function NotificationsFilter() {
  const { translate } = useIntl();
  // The screen is reachable by more than one route. Choosing vehicles makes sense only on the
  // route for all of them, so the button is left out elsewhere.
  const isForAllVehicles = useFamilyRoute('notificationFilter') === 'notifications/filter';
  return (
    <NotificationsFilterScreenConnected title={translate('cvl_filter_options')}>
      <SmartFilterScrollView>
        <SmartFilterSeparator text={translate('mdx_notifications')} />
        {isForAllVehicles && <VehiclesButton />}
        <NotificationsPeriodFilter />
        <NotificationsEventLevelFilter />
        <NotificationsEventStatusFilter />
      </SmartFilterScrollView>
    </NotificationsFilterScreenConnected>
  );
}
