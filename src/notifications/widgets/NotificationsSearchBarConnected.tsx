import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { SearchBar } from '@/ui/controls/SearchBar';
import {
  changeObjectEventsSmartFilterSearchTerm,
  selectObjectEventsSmartFilterIsResetButtonActive,
  selectObjectEventsSmartFilterSearchTerm,
} from '../state/objectEventsSmartFilter';

export function NotificationsSearchBarConnected() {
  const dispatch = useDispatch();
  return (
    <SearchBar
      defaultValue={useSelector(selectObjectEventsSmartFilterSearchTerm)}
      onChangeSearchTerm={(term) => dispatch(changeObjectEventsSmartFilterSearchTerm(term))}
      onShowSmartFilterScreen={() => navigationService.navigate('notificationFilter')}
      showFilterActive={useSelector(selectObjectEventsSmartFilterIsResetButtonActive)}
    />
  );
}
