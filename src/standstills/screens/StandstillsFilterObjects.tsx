import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import type { ScreenProps } from '@/navigation/model/params';
import { selectObjectsLoadState } from '@/objects/state/objectsLoadState';
import { ObjectsFilterList } from '@/objects/widgets/pick/ObjectsFilterList';
import {
  changeObjectsSearchTerm,
  changeSelectedObjectIds,
  selectObjectsSearchTerm,
  selectSelectedObjectIds,
} from '../state/standstillsSmartFilter';
import {
  selectObjectsFilterCounter,
  selectStandstillsSmartFilterObjects,
} from '../state/standstillVehicles';
import { StandstillsFilterScreenConnected } from '../widgets/StandstillsFilterScreenConnected';

/** Picks the one vehicle whose standstills are listed. */
export default function StandstillsFilterObjects({
  addressId,
}: ScreenProps<'standstillFilterObjects'>) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const loadState = useSelector(selectObjectsLoadState);
  return (
    <StandstillsFilterScreenConnected
      addressId={addressId}
      counter={useSelector(selectObjectsFilterCounter)}
      title={translate('cvl_vehicles')}
    >
      <ObjectsFilterList
        hasFailed={loadState === 'failed'}
        isFetching={loadState === 'loading'}
        objects={useSelector(selectStandstillsSmartFilterObjects)}
        onChangeSearchTerm={(term) => dispatch(changeObjectsSearchTerm(term))}
        onChangeSelectedObjectIds={(id) => dispatch(changeSelectedObjectIds(id))}
        searchTerm={useSelector(selectObjectsSearchTerm)}
        selectedObjectIds={useSelector(selectSelectedObjectIds)}
      />
    </StandstillsFilterScreenConnected>
  );
}
