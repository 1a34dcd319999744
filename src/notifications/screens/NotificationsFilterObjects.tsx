import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { ObjectsFilterListConnected } from '@/objects/widgets/pick/ObjectsFilterListConnected';
import {
  changeObjectEventsSmartFilterObjectsSearchTerm,
  changeObjectEventsSmartFilterSelectedObjectIds,
  selectObjectEventsSmartFilterObjects,
  selectObjectEventsSmartFilterObjectsFilterCounter,
  selectObjectEventsSmartFilterObjectsSearchTerm,
  selectObjectEventsSmartFilterSelectedObjectIds,
} from '../state/objectEventsSmartFilter';
import { NotificationsFilterScreenConnected } from '../widgets/NotificationsFilterScreenConnected';

/** Picks the vehicles and assets whose events are listed. */
export default function NotificationsFilterObjects() {
  const { translate } = useIntl();
  return (
    <NotificationsFilterScreenConnected
      counter={useSelector(selectObjectEventsSmartFilterObjectsFilterCounter)}
      title={translate('cvl_vehicles')}
    >
      <ObjectsFilterListConnected
        changeSearchTerm={changeObjectEventsSmartFilterObjectsSearchTerm}
        selectObjects={selectObjectEventsSmartFilterObjects}
        selectSearchTerm={selectObjectEventsSmartFilterObjectsSearchTerm}
        selectSelectedIds={selectObjectEventsSmartFilterSelectedObjectIds}
        toggleObject={changeObjectEventsSmartFilterSelectedObjectIds}
      />
    </NotificationsFilterScreenConnected>
  );
}
