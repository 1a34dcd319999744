import { useDispatch, useSelector } from 'react-redux';
import { selectHasViewAddressGroupControlFlag } from '@/account/state/permissions';
import { getCounterIfFiltered } from '@/core/lists';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';
import {
  changeAddressSmartFilterColor,
  selectAddressesSmartFilterAddressGroupIds,
  selectAddressesSmartFilterColors,
} from '../../state/addressesSmartFilter';
import { selectAddressGroupsDataList } from '../../state/groupedAddresses';
import { AddressColorsCard } from '../AddressColorsCard';

/** The group and colour filters, which the address list and the map both offer. */
export function AddressFilterCardsConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const canViewGroups = useSelector(selectHasViewAddressGroupControlFlag);
  const groups = useSelector(selectAddressGroupsDataList);
  const groupIds = useSelector(selectAddressesSmartFilterAddressGroupIds);
  const colors = useSelector(selectAddressesSmartFilterColors);
  return (
    <>
      {canViewGroups && (
        <SmartFilterShowScreenButton
          counter={getCounterIfFiltered(groupIds.length, groups.length)}
          onPress={() => navigationService.navigate('addressFilterGroups')}
          showFilterActive={groupIds.length > 0}
          text={translate('cvl_address_groups')}
        />
      )}
      <AddressColorsCard
        onPress={(color) => dispatch(changeAddressSmartFilterColor(color))}
        selectedColors={colors}
      />
    </>
  );
}
