import { useDispatch, useSelector } from 'react-redux';
import { selectHasMapSearchControlFlag } from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import { changeMapModuleSearchTerm, selectMapModuleSearchTerm } from '../state/mapModule';
import { MapSearchResultsConnected } from '../widgets/search/MapSearchResultsConnected';

export default function MapSearch() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const canSearch = useSelector(selectHasMapSearchControlFlag);
  const searchTerm = useSelector(selectMapModuleSearchTerm);
  return (
    <StyledKeyboardAvoidingView>
      <Header title={translate('cvl_search')} />
      {canSearch && (
        <SearchBar
          autoFocus
          defaultValue={searchTerm}
          onChangeSearchTerm={(term) => dispatch(changeMapModuleSearchTerm(term))}
          showFilter={false}
        />
      )}
      <MapSearchResultsConnected />
    </StyledKeyboardAvoidingView>
  );
}
