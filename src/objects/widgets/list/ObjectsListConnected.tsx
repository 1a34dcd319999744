import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { useTabPress } from '@/navigation/widgets/useTabPress';
import { selectObjectsObjectIds } from '../../state/enrichedObjects';
import { selectFilteredObjectsLoadStatus } from '../../state/objectsLoadStatus';
import {
  changeObjectsModuleSelectedObjectId,
  selectObjectsModuleSelectedObjectId,
} from '../../state/objectsModule';
import { NoObjects } from './NoObjects';
import { ObjectsList } from './ObjectsList';
import { useObjectsListResult } from './useObjectsListResult';

interface ObjectsListConnectedProps {
  onRefresh: () => void;
  /** Called to clear the search or filter that left the list empty. */
  onReset: () => void;
}

export function ObjectsListConnected({ onRefresh, onReset }: ObjectsListConnectedProps) {
  const dispatch = useDispatch();
  const { list, listNumber, objectIds, searchTerm } = useObjectsListResult();
  const hasObjects = useSelector((state: State) => selectObjectsObjectIds(state).length > 0);
  const loadStatus = useSelector(selectFilteredObjectsLoadStatus);
  useTabPress(() => list.current?.scrollToIndex({ animated: true, index: 0 }));
  return (
    <View style={styles.list}>
      <ObjectsList
        hasFailed={loadStatus === 'failed'}
        hideNoDataIndicator
        isFetching={loadStatus === 'loading'}
        key={listNumber}
        objectIds={objectIds}
        onRefresh={onRefresh}
        onSelectionChange={(objectId) => {
          navigationService.navigate(NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_DETAILS, { objectId });
          dispatch(changeObjectsModuleSelectedObjectId(objectId));
        }}
        ref={list}
        searchTerm={searchTerm}
        selectedObjectId={useSelector(selectObjectsModuleSelectedObjectId)}
      />
      {objectIds.length === 0 && loadStatus === 'loaded' && (
        <View style={StyleSheet.absoluteFill}>
          <NoObjects onReset={hasObjects ? onReset : undefined} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
