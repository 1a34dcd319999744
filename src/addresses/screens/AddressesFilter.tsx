/*
 * Offers the filter options for addresses: the shared filter cards and a button for those
 * displayed on the map. The button's state is read from the store and a press goes straight back
 * there, so a choice counts at once and needs no confirmation.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { useScreenFocus } from '@/navigation/widgets/useScreenFocus';
import { useTheme } from '@/theme/ThemeContext';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { MapIcon } from '@/ui/icons/MapIcon';
import { requestAddresses } from '../state/addresses';
import {
  selectAddressesSmartFilterVisibleOnMap,
  toggleAddressVisibleOnMap,
} from '../state/addressesSmartFilter';
import { AddressFilterCardsConnected } from '../widgets/filter/AddressFilterCardsConnected';
import { AddressFilterScreenConnected } from '../widgets/filter/AddressFilterScreenConnected';

export default function AddressesFilter() {
  const { translate } = useIntl();
  const theme = useTheme();
  const dispatch = useDispatch();
  const visibleOnMap = {
    icon: (
      <MapIcon
        fill={theme.smartFilterButtonGroupIconFill}
        height={theme.smartFilterButtonGroupIconHeight}
        width={theme.smartFilterButtonGroupIconWidth}
      />
    ),
    isActive: useSelector(selectAddressesSmartFilterVisibleOnMap),
    // While this is active, an address needs its visible flag to stay in the list. It narrows the
    // other criteria: of two addresses that match a colour, only the visible one remains.
    onPress: () => dispatch(toggleAddressVisibleOnMap()),
    text: translate('cvl_addresses_display_in_map'),
  };
  // The request waits until the user leaves the screen, so several changes in a row cause one
  // request.
  useScreenFocus({ onDidBlur: () => dispatch(requestAddresses()) });
  return (
    <AddressFilterScreenConnected titleKey="cvl_filter_options">
      <SmartFilterScrollView>
        <AddressFilterCardsConnected />
        <LabelButtonGroup buttons={[visibleOnMap]} headline={translate('cvl_map')} />
      </SmartFilterScrollView>
    </AddressFilterScreenConnected>
  );
}
