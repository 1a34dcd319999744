import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { selectObjectsLoadState } from '@/objects/state/objectsLoadState';
import { ObjectsFilterList } from '@/objects/widgets/pick/ObjectsFilterList';
import {
  changeOrderSmartFilterObjectsSearchTerm,
  changeOrderSmartFilterSelectedObjectIds,
  selectOrderSmartFilterSelectedObjectIds,
  selectOrderSmartFilterVehicleSearchTerm,
} from '../state/orderSmartFilter';
import {
  selectOrderSmartFilterObjects,
  selectOrderSmartFilterObjectsFilterCounter,
} from '../state/orderVehicles';
import { OrderFilterScreenConnected } from '../widgets/OrderFilterScreenConnected';

/** Picks the vehicles whose orders are listed. */
export default function OrdersFilterObjects() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const loadState = useSelector(selectObjectsLoadState);
  return (
    <OrderFilterScreenConnected
      counter={useSelector(selectOrderSmartFilterObjectsFilterCounter)}
      onShow={() => navigationService.navigate('orders/main')}
      title={translate('cvl_vehicles')}
    >
      <ObjectsFilterList
        hasFailed={loadState === 'failed'}
        isFetching={loadState === 'loading'}
        objects={useSelector(selectOrderSmartFilterObjects)}
        onChangeSearchTerm={(term) => dispatch(changeOrderSmartFilterObjectsSearchTerm(term))}
        onChangeSelectedObjectIds={(id) => dispatch(changeOrderSmartFilterSelectedObjectIds(id))}
        searchTerm={useSelector(selectOrderSmartFilterVehicleSearchTerm)}
        selectedObjectIds={useSelector(selectOrderSmartFilterSelectedObjectIds)}
      />
    </OrderFilterScreenConnected>
  );
}
