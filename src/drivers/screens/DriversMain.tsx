import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import { prepareDriversSearch, selectDriversCounter } from '../state/driversList';
import {
  changeDriversSmartFilterSearchTerm,
  selectDriversSmartFilterSearchTerm,
  selectDriversSmartFilterShowFilterActive,
} from '../state/driversSmartFilter';
import { DriversListConnected } from '../widgets/list/DriversListConnected';
import { useDriversData } from '../widgets/useDriversData';

export default function DriversMain() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const refresh = useDriversData();
  return (
    <StyledKeyboardAvoidingView>
      <Header counter={useSelector(selectDriversCounter)} title={translate('rv_drivers')} />
      <SearchBar
        {...useSearchPreparation(prepareDriversSearch)}
        defaultValue={useSelector(selectDriversSmartFilterSearchTerm)}
        onChangeSearchTerm={(term) => dispatch(changeDriversSmartFilterSearchTerm(term))}
        onShowSmartFilterScreen={() => navigationService.navigate('drivers/filter')}
        showFilterActive={useSelector(selectDriversSmartFilterShowFilterActive)}
      />
      <RateUsBannerCardConnected />
      <DriversListConnected onRefresh={refresh} />
    </StyledKeyboardAvoidingView>
  );
}
