import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { TripModeIcon } from '@/objects/widgets/TripModeIcon';
import { useTheme } from '@/theme/ThemeContext';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import { translateTripMode } from '../model/formatTrip';
import {
  changeTripsSmartFilterFilters,
  changeTripsSmartFilterSelectedInterval,
  resetTripsSmartFilter,
  selectTripSmartFilterIsInitial,
  selectTripSmartFilterSelectedInterval,
  selectTripSmartFilterTripModes,
  TRIP_MODE_FILTERS,
} from '../state/tripSmartFilter';
import { HistoryPeriodFilter } from '../widgets/HistoryPeriodFilter';

export default function TripsFilter() {
  const dispatch = useDispatch();
  const theme = useTheme();
  const { localize, translate } = useIntl();
  const interval = useSelector(selectTripSmartFilterSelectedInterval);
  const tripModes = useSelector(selectTripSmartFilterTripModes);
  const isInitial = useSelector(selectTripSmartFilterIsInitial);
  return (
    <SmartFilterScreen
      isResetButtonActive={!isInitial}
      onReset={() => dispatch(resetTripsSmartFilter())}
      onShow={navigationService.back}
      title={translate('cvl_filter_options')}
    >
      <SmartFilterScrollView>
        <SmartFilterSeparator text={translate('mdx_trips')} />
        <HistoryPeriodFilter
          history={[18, 'months']}
          maxRangeDuration={31}
          onChangeInterval={(value) => dispatch(changeTripsSmartFilterSelectedInterval(value))}
          value={interval}
        />
        <LabelButtonGroup
          buttons={TRIP_MODE_FILTERS.map(({ flag, tripMode }) => ({
            icon: (
              <TripModeIcon
                fill={theme.smartFilterButtonGroupIconFill}
                size={theme.smartFilterButtonGroupIconWidth}
                tripMode={tripMode}
              />
            ),
            isActive: tripModes.includes(tripMode),
            onPress: () => dispatch(changeTripsSmartFilterFilters(flag)),
            text: localize(translateTripMode, tripMode),
          }))}
          headline={translate('cvl_trip_mode')}
        />
      </SmartFilterScrollView>
    </SmartFilterScreen>
  );
}
