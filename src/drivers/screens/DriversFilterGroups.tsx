import { useDispatch, useSelector } from 'react-redux';
import { getCounter } from '@/core/lists';
import { useIntl } from '@/intl/model/useIntl';
import { PickList } from '@/ui/filters/PickList';
import { DriversGroupIcon } from '@/ui/icons/DriversGroupIcon';
import {
  changeDriverGroupIds,
  changeDriverGroupSearchTerm,
  selectDriversSmartFilterDriverGroupIds,
  selectDriversSmartFilterDriverGroupSearchTerm,
} from '../state/driversSmartFilter';
import {
  selectDriverGroupsDataList,
  selectDriverGroupsLoadStatus,
  selectDriversSmartFilterDriverGroups,
} from '../state/groupedDrivers';
import { DriversFilterScreen } from '../widgets/filter/DriversFilterScreen';

export default function DriversFilterGroups() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const allGroups = useSelector(selectDriverGroupsDataList);
  const groups = useSelector(selectDriversSmartFilterDriverGroups);
  return (
    <DriversFilterScreen
      counter={getCounter(groups.length, allGroups.length)}
      title={translate('cvl_driver_groups')}
    >
      <PickList
        getId={({ driverGroupId }) => driverGroupId}
        getText={({ driverCount, name }) => `${name} (${driverCount})`.trimStart()}
        items={groups}
        noDataIcon={DriversGroupIcon}
        noDataStringCode="cvl_no_groups_available"
        onChangeSearchTerm={(searchTerm) => dispatch(changeDriverGroupSearchTerm(searchTerm))}
        onPick={(driverGroupId) => dispatch(changeDriverGroupIds(driverGroupId))}
        searchTerm={useSelector(selectDriversSmartFilterDriverGroupSearchTerm)}
        selectedIds={useSelector(selectDriversSmartFilterDriverGroupIds)}
        status={useSelector(selectDriverGroupsLoadStatus)}
        testId="driver-groups-list-item"
      />
    </DriversFilterScreen>
  );
}
