import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import {
  selectAreAssetsAvailable,
  selectAreVehiclesAvailable,
} from '../../state/objectSmartFilterSections';
import { NoObjectData } from '../NoObjectData';
import { ListAppearanceCardConnected } from './ListAppearanceCardConnected';
import { ListSortingCardConnected } from './ListSortingCardConnected';

/** The sort order and row content of the list. */
export function OptionsTabConnected() {
  const { translate } = useIntl();
  const areVehiclesAvailable = useSelector(selectAreVehiclesAvailable);
  const areAssetsAvailable = useSelector(selectAreAssetsAvailable);
  if (!areVehiclesAvailable && !areAssetsAvailable) return <NoObjectData />;
  return (
    <SmartFilterScrollView testId="vehicle-filter-tab-options">
      <SmartFilterSeparator text={translate('cvl_vehicle_list')} />
      <ListSortingCardConnected />
      <ListAppearanceCardConnected />
    </SmartFilterScrollView>
  );
}
