import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { selectObjectsObjectIds } from '../../state/enrichedObjects';
import { selectObjects } from '../../state/objects';
import {
  changeObjectsModuleSelectedObjectId,
  selectObjectsModuleSelectedObjectId,
} from '../../state/objectsModule';
import { NoObjects } from './NoObjects';
import { ObjectsList, type ObjectsListRef } from './ObjectsList';
import { useObjectsAnswer } from './useObjectsAnswer';

interface ObjectsListConnectedProps {
  onRefresh: () => void;
  /** Asks to give up what narrows the list so much that nothing is left. */
  onReset: () => void;
}

const selectHasFailed = (state: State): boolean =>
  selectObjects(state).fetchState === STATE_FETCH_STATES.REJECTED;
/** Also before the first question: "no vehicles" would be a guess. */
const selectIsLoading = (state: State): boolean => {
  const { fetchState, isInitialState } = selectObjects(state);
  return isInitialState || fetchState === STATE_FETCH_STATES.FETCHING;
};

/** The answer to a new question is read from its beginning; otherwise the list stays where it is. */
function useFirstRowAfterQuestion(question: unknown) {
  const list = useRef<ObjectsListRef>(null);
  const answered = useRef(question);
  useLayoutEffect(() => {
    if (answered.current === question) return;
    answered.current = question;
    list.current?.scrollToIndex({ animated: false, index: 0 });
  }, [question]);
  return list;
}

/** The list of the objects tab. */
export function ObjectsListConnected({ onRefresh, onReset }: ObjectsListConnectedProps) {
  const dispatch = useDispatch();
  const { objectIds, question, searchTerm } = useObjectsAnswer();
  const list = useFirstRowAfterQuestion(question);
  const hasObjects = useSelector((state: State) => selectObjectsObjectIds(state).length > 0);
  const hasFailed = useSelector(selectHasFailed);
  const isLoading = useSelector(selectIsLoading);
  const isEmpty = objectIds.length === 0 && (hasObjects || !isLoading);
  return (
    <View style={styles.list}>
      <ObjectsList
        hideNoDataIndicator
        isFetching={isLoading && !hasObjects}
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
      {isEmpty && (
        <View style={StyleSheet.absoluteFill}>
          <NoObjects
            isNothingFound={hasObjects}
            isUnknown={hasFailed && !hasObjects}
            onReset={onReset}
            onRetry={onRefresh}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
