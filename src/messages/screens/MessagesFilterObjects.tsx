import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { selectObjectsLoadState } from '@/objects/state/objectsLoadState';
import { ObjectsFilterList } from '@/objects/widgets/pick/ObjectsFilterList';
import {
  selectTextMessagesSmartFilterObjects,
  selectTextMessagesSmartFilterObjectsFilterCounter,
} from '../state/messageVehicles';
import {
  changeObjectsSearchTerm,
  changeSelectedObjectIds,
  selectObjectsSearchTerm,
  selectSelectedObjectIds,
} from '../state/textMessagesSmartFilter';
import { MessagesFilterScreenConnected } from '../widgets/MessagesFilterScreenConnected';

/** Picks the vehicles whose conversations are listed. */
export default function MessagesFilterObjects() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const loadState = useSelector(selectObjectsLoadState);
  return (
    <MessagesFilterScreenConnected
      counter={useSelector(selectTextMessagesSmartFilterObjectsFilterCounter)}
      onShow={() => navigationService.navigateToMain()}
      title={translate('cvl_vehicles')}
    >
      <ObjectsFilterList
        hasFailed={loadState === 'failed'}
        isFetching={loadState === 'loading'}
        objects={useSelector(selectTextMessagesSmartFilterObjects)}
        onChangeSearchTerm={(term) => dispatch(changeObjectsSearchTerm(term))}
        onChangeSelectedObjectIds={(id) => dispatch(changeSelectedObjectIds(id))}
        searchTerm={useSelector(selectObjectsSearchTerm)}
        selectedObjectIds={useSelector(selectSelectedObjectIds)}
      />
    </MessagesFilterScreenConnected>
  );
}
