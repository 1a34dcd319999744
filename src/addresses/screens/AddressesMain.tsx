/*
 * Puts together the main screen of the addresses and loads what it shows. The header, the search
 * bar and the list are connected to the store separately, so the screen itself does not subscribe
 * to the search term or the count. A typed term goes from the search bar into the smart filter,
 * and the header's count is read from that filter.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectHasViewAddressGroupControlFlag } from '@/account/state/permissions';
import { insertArrayIf } from '@/core/lists';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { useResources } from '@/sync/widgets/useResources';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import { addressesResource } from '../state/addresses';
import {
  changeAddressSmartFilterSearchTerm,
  prepareAddressesSearch,
  selectAddressesListStatus,
  selectAddressesSmartFilterAddressCount,
  selectAddressesSmartFilterSearchTerm,
  selectAddressesSmartFilterShowFilterActive,
} from '../state/addressesSmartFilter';
import { addressGroupAddressesResource } from '../state/addressGroupAddresses';
import { addressGroupsResource } from '../state/addressGroups';
import { AddressesFabConnected } from '../widgets/list/AddressesFabConnected';
import { AddressesListConnected } from '../widgets/list/AddressesListConnected';

function AddressesHeaderConnected() {
  const { translate } = useIntl();
  const counter = useSelector(selectAddressesSmartFilterAddressCount);
  // Until the list is loaded the header gets no counter, since a 0 would read as if there were no
  // addresses.
  const isCounted = useSelector(selectAddressesListStatus) === 'loaded';
  return (
    <Header
      counter={isCounted ? counter : undefined}
      onPress={() => navigationService.navigateToMain('more')}
      title={translate('mdx_addresses')}
    />
  );
}

/**
 * The stored term is passed as a default value, so the bar opens with the term of the last search.
 * Each change is then dispatched to the store.
 */
function AddressesSearchBarConnected() {
  const dispatch = useDispatch();
  return (
    <SearchBar
      {...useSearchPreparation(prepareAddressesSearch)}
      defaultValue={useSelector(selectAddressesSmartFilterSearchTerm)}
      onChangeSearchTerm={(term) => dispatch(changeAddressSmartFilterSearchTerm(term))}
      onShowSmartFilterScreen={() => navigationService.navigate('addresses/filter')}
      showFilterActive={useSelector(selectAddressesSmartFilterShowFilterActive)}
    />
  );
}

export default function AddressesMain() {
  const canViewGroups = useSelector(selectHasViewAddressGroupControlFlag);
  // Without the permission to view groups, only the addresses are requested. Memberships and
  // groups are added together, because grouping the list takes both. The returned callback goes to
  // the list as its refresh action.
  const refresh = useResources([
    addressesResource,
    ...insertArrayIf(canViewGroups, addressGroupAddressesResource, addressGroupsResource),
  ]);
  return (
    <StyledKeyboardAvoidingView>
      <AddressesHeaderConnected />
      <View style={styles.content}>
        <AddressesSearchBarConnected />
        <RateUsBannerCardConnected />
        <AddressesListConnected onRefresh={refresh} />
        <AddressesFabConnected />
      </View>
    </StyledKeyboardAvoidingView>
  );
}

/**
 * The list needs a bounded height to scroll, so this view takes exactly the space that the header
 * leaves. The constant may stand below the components because they read it only when they render.
 */
const styles = StyleSheet.create({ content: { flex: 1 } });
