import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { objectsResource } from '@/objects/state/objects';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { useResources } from '@/sync/widgets/useResources';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import { driverGroupDriversResource } from '../state/driverGroupDrivers';
import { driverGroupsResource } from '../state/driverGroups';
import { driverKpisResource } from '../state/driverKpis';
import { driversResource } from '../state/drivers';
import { prepareDriversSearch, selectDriversCounter } from '../state/driversList';
import {
  changeDriversSmartFilterSearchTerm,
  selectDriversSmartFilterSearchTerm,
  selectDriversSmartFilterShowFilterActive,
} from '../state/driversSmartFilter';
import { rdtResource } from '../state/rdt';
import { DriversListConnected } from '../widgets/list/DriversListConnected';

export default function DriversMain() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const refresh = useResources([
    driverGroupDriversResource,
    driverGroupsResource,
    driverKpisResource,
    driversResource,
    rdtResource,
  ]);
  // The rows name vehicles, which nothing has requested yet if the app opened on this tab.
  useResources([objectsResource], { reuse: true });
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
