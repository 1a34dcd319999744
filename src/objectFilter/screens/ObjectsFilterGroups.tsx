/*
 * Connects the group list to the store. The header, the rows, the search term and the selection
 * are read through selectors, and an edit is dispatched at once, so there is no local draft to
 * save or discard. Focus and blur of the screen drive the visibility flag that the header
 * selectors read, which is how the shared header changes between its group title with a counter
 * and the general filter title.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useScreenFocus } from '@/navigation/widgets/useScreenFocus';
import {
  changeObjectGroupIds,
  changeSearchTerm,
  hideObjectSmartFilterObjectGroups,
  selectObjectSmartFilterObjectGroupIds,
  toggleObjectSmartFilterObjectGroups,
} from '@/objects/state/objectSmartFilter';
import { selectObjectGroupsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { ObjectGroupsFilterList } from '@/objects/widgets/pick/ObjectGroupsFilterList';
import { SmartFilterContainer } from '@/ui/filters/SmartFilterContainer';
import { Header } from '@/ui/layout/Header';
import {
  selectObjectSmartFilterHeaderCounter,
  selectObjectSmartFilterHeaderTitle,
  selectObjectSmartFilterObjectGroups,
  selectObjectSmartFilterSearchTerm,
} from '../state/objectSmartFilterGroups';
import { FilterButtonBarConnected } from '../widgets/FilterButtonBarConnected';

/** Picks the vehicle or asset groups to filter by. */
export default function ObjectsFilterGroups() {
  const dispatch = useDispatch();
  useScreenFocus({
    // Leaving has to be signalled too, because the header selectors look at the flag in the store
    // and not at which screen is mounted.
    onDidBlur: () => dispatch(hideObjectSmartFilterObjectGroups()),
    // Passes an explicit true, so a repeated focus asks for the same state again.
    onDidFocus: () => dispatch(toggleObjectSmartFilterObjectGroups(true)),
  });
  return (
    <SmartFilterContainer>
      <Header
        counter={useSelector(selectObjectSmartFilterHeaderCounter)}
        title={useSelector(selectObjectSmartFilterHeaderTitle)}
      />
      <ObjectGroupsFilterList
        objectGroups={useSelector(selectObjectSmartFilterObjectGroups)}
        onChangeSearchTerm={(searchTerm) => dispatch(changeSearchTerm(searchTerm))}
        onChangeSelectedObjectGroupIds={(groupId) => dispatch(changeObjectGroupIds(groupId))}
        searchTerm={useSelector(selectObjectSmartFilterSearchTerm)}
        selectedObjectGroupIds={useSelector(selectObjectSmartFilterObjectGroupIds)}
        status={useSelector(selectObjectGroupsLoadStatus)}
      />
      <FilterButtonBarConnected />
    </SmartFilterContainer>
  );
}
