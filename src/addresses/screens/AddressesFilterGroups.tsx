/*
 * Connects the group picker to the smart filter in the store. The search term, the picked ids and
 * the groups on offer are all read from there and each change is dispatched back, so the screen
 * holds no state of its own. The counter sets the number of groups on offer against the number of
 * all groups.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getCounter } from '@/core/lists';
import {
  changeAddressGroupId,
  changeAddressGroupSearchTerm,
  selectAddressesSmartFilterAddressGroupIds,
  selectAddressesSmartFilterAddressGroupSearchTerm,
  selectAddressesSmartFilterAddressGroups,
} from '../state/addressesSmartFilter';
import { selectAddressGroupsDataList } from '../state/groupedAddresses';
import { AddressGroupsPickList } from '../widgets/AddressGroupsPickList';
import { AddressFilterScreenConnected } from '../widgets/filter/AddressFilterScreenConnected';

/** Picks the address groups to filter the list or the map by. */
export default function AddressesFilterGroups() {
  const dispatch = useDispatch();
  const groups = useSelector(selectAddressesSmartFilterAddressGroups);
  // The unassigned entry is not removed as it is in the edit form, because as a filter it has a
  // use: it finds the addresses that are in no group.
  const allGroups = useSelector(selectAddressGroupsDataList);
  return (
    <AddressFilterScreenConnected
      counter={getCounter(groups.length, allGroups.length)}
      titleKey="cvl_address_groups"
    >
      <AddressGroupsPickList
        items={groups}
        onChangeSearchTerm={(searchTerm) => dispatch(changeAddressGroupSearchTerm(searchTerm))}
        onPick={(groupId) => dispatch(changeAddressGroupId(groupId))}
        searchTerm={useSelector(selectAddressesSmartFilterAddressGroupSearchTerm)}
        selectedIds={useSelector(selectAddressesSmartFilterAddressGroupIds)}
      />
    </AddressFilterScreenConnected>
  );
}
