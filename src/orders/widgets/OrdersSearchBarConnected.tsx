import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { SearchBar } from '@/ui/controls/SearchBar';
import {
  changeOrderSmartFilterSearchTerm,
  selectOrderSmartFilterIsInitial,
  selectOrderSmartFilterSearchTerm,
} from '../state/orderSmartFilter';
import { createOrdersListSelectors } from '../state/ordersList';

export function OrdersSearchBarConnected({ objectId }: { objectId?: string }) {
  const { prepareSearch } = createOrdersListSelectors(objectId);
  const dispatch = useDispatch();
  return (
    <SearchBar
      {...useSearchPreparation(prepareSearch)}
      defaultValue={useSelector(selectOrderSmartFilterSearchTerm)}
      onChangeSearchTerm={(searchTerm) => dispatch(changeOrderSmartFilterSearchTerm(searchTerm))}
      onShowSmartFilterScreen={() => navigationService.navigate('orderFilter')}
      showFilterActive={!useSelector(selectOrderSmartFilterIsInitial)}
    />
  );
}
