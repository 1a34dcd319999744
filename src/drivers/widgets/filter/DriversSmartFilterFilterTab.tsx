import type { ReactElement } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  selectHasDriversTrimoScoreControlFlag,
  selectHasViewDriverGroupControlFlag,
  selectRdtEnabled,
} from '@/account/state/permissions';
import { getCounterIfFiltered } from '@/core/lists';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useTheme } from '@/theme/ThemeContext';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { formatTrimoScoreRange, TRIMOSCORE_STATUS } from '../../model/driverScore';
import type { DriverFilterKey } from '../../model/filterChoices';
import { selectDriverTrimoScoreThresholds } from '../../state/driverKpis';
import {
  changeDriversSmartFilterFilter,
  selectDriversSmartFilterDriverGroupIds,
  selectDriversSmartFilterFilters,
} from '../../state/driversSmartFilter';
import { selectDriverGroupsDataList } from '../../state/groupedDrivers';
import { selectHighestRdtInfringementLevel } from '../../state/rdtInfringements';
import { DriverRdtInfringementIcon } from '../DriverRdtInfringementIcon';
import { DriverTrimoScoreIcon } from '../DriverTrimoScoreIcon';

const BUCKET_TEXTS = {
  happy: 'cvl_reporting_excellent',
  neutral: 'cvl_reporting_good',
  sad: 'cvl_reporting_needs_improvement',
};

function GroupsButtonConnected() {
  const { translate } = useIntl();
  const groups = useSelector(selectDriverGroupsDataList);
  const selectedIds = useSelector(selectDriversSmartFilterDriverGroupIds);
  return (
    <SmartFilterShowScreenButton
      counter={getCounterIfFiltered(selectedIds.length, groups.length)}
      onPress={() => navigationService.navigate('drivers/filter/groups')}
      showFilterActive={selectedIds.length > 0}
      text={translate('cvl_driver_groups')}
    />
  );
}

export function DriversSmartFilterFilterTab() {
  const { localize, translate } = useIntl();
  const theme = useTheme();
  const dispatch = useDispatch();
  const filters = useSelector(selectDriversSmartFilterFilters);
  const hasGroups = useSelector(selectHasViewDriverGroupControlFlag);
  const hasScore = useSelector(selectHasDriversTrimoScoreControlFlag);
  const rdtEnabled = useSelector(selectRdtEnabled);
  const highestLevel = useSelector(selectHighestRdtInfringementLevel);
  const thresholds = useSelector(selectDriverTrimoScoreThresholds);

  const fill = theme.smartFilterButtonGroupIconFill;
  const size = {
    height: theme.smartFilterButtonGroupIconHeight,
    width: theme.smartFilterButtonGroupIconWidth,
  };
  const toButton = (key: DriverFilterKey, text: string, icon: ReactElement) => ({
    icon,
    isActive: filters[key],
    onPress: () => dispatch(changeDriversSmartFilterFilter(key)),
    text,
  });
  return (
    <SmartFilterScrollView>
      {hasGroups && <GroupsButtonConnected />}
      {rdtEnabled && (
        <LabelButtonGroup
          buttons={[
            toButton(
              'rdtInfringement',
              translate('cvl_drivers_filter_rdt_infringement'),
              <DriverRdtInfringementIcon {...size} infringementLevelType={highestLevel} />,
            ),
            toButton(
              'rdtViolation',
              translate('cvl_drivers_filter_rdt_violation'),
              <DrivingTimeIcon {...size} fill={fill} />,
            ),
          ]}
          headline={translate('cvl_rdt')}
          numberOfLines={0}
        />
      )}
      {hasScore && (
        <LabelButtonGroup
          buttons={Object.values(TRIMOSCORE_STATUS).map((status) =>
            toButton(
              status,
              `${translate(BUCKET_TEXTS[status])} (${localize(formatTrimoScoreRange, status, thresholds)})`,
              <DriverTrimoScoreIcon {...size} status={status} />,
            ),
          )}
          headline={translate('cvl_trimo_score')}
          numberOfLines={0}
        />
      )}
      <LabelButtonGroup
        buttons={[
          toButton(
            'assignedToVehicle',
            translate('cvl_drivers_filter_assigned_to_vehicle'),
            <VehicleIcon {...size} fill={fill} />,
          ),
        ]}
        headline={translate('mdx_vehicle')}
        numberOfLines={0}
      />
    </SmartFilterScrollView>
  );
}
