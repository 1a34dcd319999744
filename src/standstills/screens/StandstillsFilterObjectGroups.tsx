import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import type { ScreenProps } from '@/navigation/model/params';
import { selectObjectGroupsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { ObjectGroupsFilterList } from '@/objects/widgets/pick/ObjectGroupsFilterList';
import {
  changeObjectGroupsSearchTerm,
  changeSelectedObjectGroupIds,
  selectObjectGroupsSearchTerm,
  selectSelectedObjectGroupIds,
} from '../state/standstillsSmartFilter';
import {
  selectObjectGroupsFilterCounter,
  selectStandstillsSmartFilterObjectGroups,
} from '../state/standstillVehicles';
import { StandstillsFilterScreenConnected } from '../widgets/StandstillsFilterScreenConnected';

/** Picks the one group whose standstills are listed. */
export default function StandstillsFilterObjectGroups({
  addressId,
}: ScreenProps<'standstillFilterObjectGroups'>) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  return (
    <StandstillsFilterScreenConnected
      addressId={addressId}
      counter={useSelector(selectObjectGroupsFilterCounter)}
      title={translate('cvl_vehicle_groups')}
    >
      <ObjectGroupsFilterList
        objectGroups={useSelector(selectStandstillsSmartFilterObjectGroups)}
        onChangeSearchTerm={(term) => dispatch(changeObjectGroupsSearchTerm(term))}
        onChangeSelectedObjectGroupIds={(id) => dispatch(changeSelectedObjectGroupIds(id))}
        searchTerm={useSelector(selectObjectGroupsSearchTerm)}
        selectedObjectGroupIds={useSelector(selectSelectedObjectGroupIds)}
        status={useSelector(selectObjectGroupsLoadStatus)}
      />
    </StandstillsFilterScreenConnected>
  );
}
