import { useDispatch, useSelector } from 'react-redux';
import { selectHasMapSearchControlFlag } from '@/account/state/permissions';
import type { PrepareSearch } from '@/core/listSearch';
import { useIntl } from '@/intl/model/useIntl';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { prepareObjectsSearch } from '@/objects/state/filteredObjects';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import { prepareMapAddressesSearch } from '../state/mapAddresses';
import { changeMapModuleSearchTerm, selectMapModuleSearchTerm } from '../state/mapModule';
import { MapSearchResultsConnected } from '../widgets/search/MapSearchResultsConnected';

const prepareSearch: PrepareSearch = (state, deadline) =>
  prepareObjectsSearch(state, deadline) && prepareMapAddressesSearch(state, deadline);

export default function MapSearch() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const canSearch = useSelector(selectHasMapSearchControlFlag);
  const searchTerm = useSelector(selectMapModuleSearchTerm);
  const preparation = useSearchPreparation(prepareSearch);
  return (
    <StyledKeyboardAvoidingView>
      <Header title={translate('cvl_search')} />
      {canSearch && (
        <SearchBar
          {...preparation}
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
