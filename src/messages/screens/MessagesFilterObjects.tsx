import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { ObjectsFilterListConnected } from '@/objects/widgets/pick/ObjectsFilterListConnected';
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
  return (
    <MessagesFilterScreenConnected
      counter={useSelector(selectTextMessagesSmartFilterObjectsFilterCounter)}
      onShow={() => navigationService.navigateToMain()}
      title={translate('cvl_vehicles')}
    >
      <ObjectsFilterListConnected
        selectObjects={selectTextMessagesSmartFilterObjects}
        changeSearchTerm={changeObjectsSearchTerm}
        toggleObject={changeSelectedObjectIds}
        selectSearchTerm={selectObjectsSearchTerm}
        selectSelectedIds={selectSelectedObjectIds}
      />
    </MessagesFilterScreenConnected>
  );
}
