import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { SearchBar } from '@/ui/controls/SearchBar';
import { getObjectEventsSearch } from '../state/objectEventsList';
import {
  changeObjectEventsSmartFilterSearchTerm,
  selectObjectEventsSmartFilterIsResetButtonActive,
  selectObjectEventsSmartFilterSearchTerm,
} from '../state/objectEventsSmartFilter';

export function NotificationsSearchBarConnected({ objectId }: { objectId?: string }) {
  const { prepare } = getObjectEventsSearch(objectId);
  const dispatch = useDispatch();
  return (
    <SearchBar
      {...useSearchPreparation(prepare)}
      defaultValue={useSelector(selectObjectEventsSmartFilterSearchTerm)}
      onChangeSearchTerm={(term) => dispatch(changeObjectEventsSmartFilterSearchTerm(term))}
      onShowSmartFilterScreen={() => navigationService.navigate('notificationFilter')}
      showFilterActive={useSelector(selectObjectEventsSmartFilterIsResetButtonActive)}
    />
  );
}
