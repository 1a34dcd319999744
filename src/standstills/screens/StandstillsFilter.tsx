import { useDispatch, useSelector } from 'react-redux';
import { isProduction } from '@/core/config';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import type { ScreenProps } from '@/navigation/model/params';
import { useFamilyRoute } from '@/navigation/widgets/useFamilyRoute';
import { objectGroupObjectsResource } from '@/objects/state/objectGroupObjects';
import { objectGroupsResource } from '@/objects/state/objectGroups';
import { useResources } from '@/sync/widgets/useResources';
import { HistoryPeriodFilter } from '@/trips/widgets/HistoryPeriodFilter';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';
import {
  changeSelectedInterval,
  selectSelectedInterval,
  selectSelectedObjectGroupIds,
  selectSelectedObjectIds,
} from '../state/standstillsSmartFilter';
import {
  selectObjectGroupsFilterCounter,
  selectObjectsFilterCounter,
} from '../state/standstillVehicles';
import { StandstillsFilterScreenConnected } from '../widgets/StandstillsFilterScreenConnected';

type StandstillsFilterProps = ScreenProps<'standstillFilter'>;

function ObjectGroupsButton({ addressId }: StandstillsFilterProps) {
  const { translate } = useIntl();
  useResources([objectGroupObjectsResource, objectGroupsResource]);
  return (
    <SmartFilterShowScreenButton
      counter={useSelector(selectObjectGroupsFilterCounter)}
      onPress={() => navigationService.navigate('standstillFilterObjectGroups', { addressId })}
      showFilterActive={useSelector(selectSelectedObjectGroupIds).length > 0}
      text={translate('cvl_vehicle_groups')}
    />
  );
}

export default function StandstillsFilter({ addressId }: StandstillsFilterProps) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const hasGroupPicker = useFamilyRoute('standstillFilterObjectGroups') !== undefined;
  return (
    <StandstillsFilterScreenConnected addressId={addressId} title={translate('cvl_filter_options')}>
      <SmartFilterScrollView>
        <SmartFilterSeparator text={translate('cvl_standstills')} />
        <SmartFilterShowScreenButton
          counter={useSelector(selectObjectsFilterCounter)}
          onPress={() => navigationService.navigate('standstillFilterObjects', { addressId })}
          showFilterActive={useSelector(selectSelectedObjectIds).length > 0}
          text={translate('cvl_vehicles')}
        />
        {hasGroupPicker && !isProduction() && <ObjectGroupsButton addressId={addressId} />}
        <HistoryPeriodFilter
          history={[3, 'months']}
          maxRangeDuration={90}
          onChangeInterval={(interval) => dispatch(changeSelectedInterval(interval))}
          value={useSelector(selectSelectedInterval)}
        />
      </SmartFilterScrollView>
    </StandstillsFilterScreenConnected>
  );
}
