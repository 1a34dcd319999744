import { useDispatch, useSelector } from 'react-redux';
import type { AnyAction, State } from '@/core/types';
import type { EnrichedObject } from '../../model/enrichedObject';
import { selectObjectsLoadStatus } from '../../state/objectsLoadStatus';
import { ObjectsFilterList } from './ObjectsFilterList';

interface ObjectsFilterListConnectedProps {
  changeSearchTerm: (searchTerm: string) => AnyAction;
  selectObjects: (state: State) => readonly EnrichedObject[];
  selectSearchTerm: (state: State) => string;
  selectSelectedIds: (state: State) => readonly string[];
  toggleObject: (objectId: string) => AnyAction;
}

/** The vehicle picker of a filter, given that filter's selectors and action creators. */
export function ObjectsFilterListConnected({
  changeSearchTerm,
  selectObjects,
  selectSearchTerm,
  selectSelectedIds,
  toggleObject,
}: ObjectsFilterListConnectedProps) {
  const dispatch = useDispatch();
  return (
    <ObjectsFilterList
      objects={useSelector(selectObjects)}
      onChangeSearchTerm={(term) => dispatch(changeSearchTerm(term))}
      onChangeSelectedObjectIds={(id) => dispatch(toggleObject(id))}
      searchTerm={useSelector(selectSearchTerm)}
      selectedObjectIds={useSelector(selectSelectedIds)}
      status={useSelector(selectObjectsLoadStatus)}
    />
  );
}
