import { useDispatch, useSelector } from 'react-redux';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { selectObjectsModuleListSorted } from '../../state/filteredObjects';
import { selectObjectsIsFetching } from '../../state/objects';
import {
  changeObjectsModuleSelectedObjectId,
  selectObjectsModuleSearchTerm,
  selectObjectsModuleSelectedObjectId,
} from '../../state/objectsModule';
import { ObjectsList } from './ObjectsList';

/** The list of the objects tab. */
export function ObjectsListConnected({ onRefresh }: { onRefresh: () => void }) {
  const dispatch = useDispatch();
  return (
    <ObjectsList
      isFetching={useSelector(selectObjectsIsFetching)}
      objectIds={useSelector(selectObjectsModuleListSorted)}
      onRefresh={onRefresh}
      onSelectionChange={(objectId) => {
        navigationService.navigate(NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_DETAILS, { objectId });
        dispatch(changeObjectsModuleSelectedObjectId(objectId));
      }}
      searchTerm={useSelector(selectObjectsModuleSearchTerm)}
      selectedObjectId={useSelector(selectObjectsModuleSelectedObjectId)}
    />
  );
}
