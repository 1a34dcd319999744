import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import type { ScreenProps } from '@/navigation/model/params';
import { ObjectsFilterListConnected } from '@/objects/widgets/pick/ObjectsFilterListConnected';
import {
  changeObjectsSearchTerm,
  changeSelectedObjectIds,
  selectObjectsSearchTerm,
  selectSelectedObjectIds,
} from '../state/standstillsSmartFilter';
import {
  selectObjectsFilterCounter,
  selectStandstillsSmartFilterObjects,
} from '../state/standstillVehicles';
import { StandstillsFilterScreenConnected } from '../widgets/StandstillsFilterScreenConnected';

/** Picks the one vehicle whose standstills are listed. */
export default function StandstillsFilterObjects({
  addressId,
}: ScreenProps<'standstillFilterObjects'>) {
  const { translate } = useIntl();
  return (
    <StandstillsFilterScreenConnected
      addressId={addressId}
      counter={useSelector(selectObjectsFilterCounter)}
      title={translate('cvl_vehicles')}
    >
      <ObjectsFilterListConnected
        changeSearchTerm={changeObjectsSearchTerm}
        selectObjects={selectStandstillsSmartFilterObjects}
        selectSearchTerm={selectObjectsSearchTerm}
        selectSelectedIds={selectSelectedObjectIds}
        toggleObject={changeSelectedObjectIds}
      />
    </StandstillsFilterScreenConnected>
  );
}
