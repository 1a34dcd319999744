/*
 * Lets the user put the edited address into groups or take it out again. Each pick passes a
 * group's id to toggleGroup, and groupIds comes back as the selection.
 */
import { useSelector } from 'react-redux';
import { UNASSIGNED_ADDRESS_GROUP_ID } from '../model/addressGroups';
import { selectAddressGroupsDataList } from '../state/groupedAddresses';
import { AddressGroupsPickList } from '../widgets/AddressGroupsPickList';
import { AddressEditSubScreen } from '../widgets/edit/AddressEditSubScreen';
import { useAddressForm } from '../widgets/edit/useAddressForm';

export default function AddressesEditGroups() {
  const { groupIds, toggleGroup } = useAddressForm();
  // The unassigned entry means having no group, so it is not offered as one.
  const groups = useSelector(selectAddressGroupsDataList).filter(
    ({ addressGroupId }) => addressGroupId !== UNASSIGNED_ADDRESS_GROUP_ID,
  );
  return (
    <AddressEditSubScreen>
      <AddressGroupsPickList items={groups} onPick={toggleGroup} selectedIds={groupIds} />
    </AddressEditSubScreen>
  );
}
