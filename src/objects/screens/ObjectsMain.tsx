import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { useScreenFocus } from '@/navigation/widgets/useScreenFocus';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import { selectObjectsModuleHeader } from '../state/filteredObjectsCounts';
import { resetObjectSmartFilter, showObjectSmartFilterIsVisible } from '../state/objectSmartFilter';
import { selectObjectSmartFilterShowFilterActive } from '../state/objectSmartFilterActive';
import {
  changeObjectsModuleSearchTerm,
  resetObjectsModuleSelectedObjectId,
  selectObjectsModuleSearchTerm,
} from '../state/objectsModule';
import { selectObjectsLoadState } from '../widgets/list/loadState';
import { ObjectsListConnected } from '../widgets/list/ObjectsListConnected';
import { useObjectsData } from '../widgets/useObjectsData';

// Each reads the store by itself: the screen around them stands still while the fleet moves.
function ObjectsHeaderConnected() {
  const { counter, ...header } = useSelector(selectObjectsModuleHeader);
  const isCounted = useSelector(selectObjectsLoadState) === 'known';
  return <Header {...header} counter={isCounted ? counter : undefined} />;
}

function ObjectsSearchBarConnected() {
  const dispatch = useDispatch();
  return (
    <SearchBar
      defaultValue={useSelector(selectObjectsModuleSearchTerm)}
      onChangeSearchTerm={(searchTerm) => dispatch(changeObjectsModuleSearchTerm(searchTerm))}
      onShowSmartFilterScreen={() => {
        dispatch(showObjectSmartFilterIsVisible());
        navigationService.navigate(NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_FILTER);
      }}
      showFilterActive={useSelector(selectObjectSmartFilterShowFilterActive)}
    />
  );
}

/** Every vehicle and asset, as the user wants to see them. */
export default function ObjectsMain() {
  const dispatch = useDispatch();
  const refresh = useObjectsData();
  const isSearched = useSelector(selectObjectsModuleSearchTerm) !== '';
  const [search, setSearch] = useState(0);
  useScreenFocus({ onDidFocus: () => dispatch(resetObjectsModuleSelectedObjectId()) });
  return (
    <StyledKeyboardAvoidingView>
      <ObjectsHeaderConnected />
      <ObjectsSearchBarConnected key={search} />
      <ObjectsListConnected
        onRefresh={refresh}
        onReset={() => {
          if (isSearched) {
            dispatch(changeObjectsModuleSearchTerm(''));
            // The field keeps its own text: only a new one is empty.
            setSearch(search + 1);
          } else {
            dispatch(resetObjectSmartFilter());
          }
        }}
      />
    </StyledKeyboardAvoidingView>
  );
}
