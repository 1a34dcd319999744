import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { SearchBar } from '@/ui/controls/SearchBar';
import {
  changeOrderSmartFilterSearchTerm,
  selectOrderSmartFilterIsInitial,
  selectOrderSmartFilterSearchTerm,
} from '../state/orderSmartFilter';

export function OrdersSearchBarConnected() {
  const dispatch = useDispatch();
  return (
    <SearchBar
      defaultValue={useSelector(selectOrderSmartFilterSearchTerm)}
      onChangeSearchTerm={(searchTerm) => dispatch(changeOrderSmartFilterSearchTerm(searchTerm))}
      onShowSmartFilterScreen={() => navigationService.navigate('orderFilter')}
      showFilterActive={!useSelector(selectOrderSmartFilterIsInitial)}
    />
  );
}
