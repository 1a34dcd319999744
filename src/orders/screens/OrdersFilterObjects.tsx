/*
 * Connects the shared vehicle picker to the order filter. The picker is given selectors and action
 * creators instead of values, so the search term and the selected ids stay in the order filter's
 * state, apart from those of other lists that use the same picker.
 */
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { ObjectsFilterListConnected } from '@/objects/widgets/pick/ObjectsFilterListConnected';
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
  // The result button names 'orders/main' as its target. This screen is opened from the filter
  // options, so a single step back would end there and not at the list.
  const { translate } = useIntl();
  return (
    <OrderFilterScreenConnected
      counter={useSelector(selectOrderSmartFilterObjectsFilterCounter)}
      onShow={() => navigationService.navigate('orders/main')}
      title={translate('cvl_vehicles')}
    >
      <ObjectsFilterListConnected
        selectObjects={selectOrderSmartFilterObjects}
        changeSearchTerm={changeOrderSmartFilterObjectsSearchTerm}
        toggleObject={changeOrderSmartFilterSelectedObjectIds}
        selectSearchTerm={selectOrderSmartFilterVehicleSearchTerm}
        selectSelectedIds={selectOrderSmartFilterSelectedObjectIds}
      />
    </OrderFilterScreenConnected>
  );
}
