import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { useScreenFocus } from '@/navigation/widgets/useScreenFocus';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import {
  prepareObjectsSearch,
  selectObjectsModuleShowFilterActive,
} from '../state/filteredObjects';
import { selectObjectsModuleHeader } from '../state/filteredObjectsCounts';
import { resetObjectSmartFilter } from '../state/objectSmartFilter';
import { selectFilteredObjectsLoadStatus } from '../state/objectsLoadStatus';
import {
  changeObjectsModuleSearchTerm,
  resetObjectsModuleSelectedObjectId,
  selectObjectsModuleSearchTerm,
} from '../state/objectsModule';
import { ObjectsListConnected } from '../widgets/list/ObjectsListConnected';
import { useObjectsData } from '../widgets/useObjectsData';

// These subscribe to the store separately, so that fleet updates do not re-render the screen.
function ObjectsHeaderConnected() {
  const { additionalCounter, counter, ...header } = useSelector(selectObjectsModuleHeader);
  const isCounted = useSelector(selectFilteredObjectsLoadStatus) === 'loaded';
  // A large fleet's counters do not fit on one line on a narrow phone.
  return (
    <Header {...header} {...(isCounted && { additionalCounter, counter })} numberOfLines={2} />
  );
}

function ObjectsSearchBarConnected() {
  const dispatch = useDispatch();
  return (
    <SearchBar
      {...useSearchPreparation(prepareObjectsSearch)}
      defaultValue={useSelector(selectObjectsModuleSearchTerm)}
      onChangeSearchTerm={(searchTerm) => dispatch(changeObjectsModuleSearchTerm(searchTerm))}
      onShowSmartFilterScreen={() => navigationService.navigate('objectFilter')}
      showFilterActive={useSelector(selectObjectsModuleShowFilterActive)}
    />
  );
}

export default function ObjectsMain() {
  const dispatch = useDispatch();
  const refresh = useObjectsData();
  const isSearched = useSelector(selectObjectsModuleSearchTerm) !== '';
  useScreenFocus({ onDidFocus: () => dispatch(resetObjectsModuleSelectedObjectId()) });
  return (
    <StyledKeyboardAvoidingView>
      <ObjectsHeaderConnected />
      <ObjectsSearchBarConnected />
      <RateUsBannerCardConnected />
      <ObjectsListConnected
        onRefresh={refresh}
        onReset={() =>
          dispatch(isSearched ? changeObjectsModuleSearchTerm('') : resetObjectSmartFilter())
        }
      />
    </StyledKeyboardAvoidingView>
  );
}
