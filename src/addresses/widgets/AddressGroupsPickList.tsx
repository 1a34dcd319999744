import { useSelector } from 'react-redux';
import { PickList, type PickListState } from '@/ui/filters/PickList';
import { AddressGroupsIcon } from '@/ui/icons/AddressGroupsIcon';
import { type AddressGroupWithAddresses, formatAddressGroupName } from '../model/addressGroups';
import { selectAddressGroupsLoadStatus } from '../state/groupedAddresses';

interface AddressGroupsPickListProps
  extends Pick<PickListState, 'onChangeSearchTerm' | 'searchTerm'> {
  items: readonly AddressGroupWithAddresses[];
  onPick: (addressGroupId: string) => void;
  selectedIds: readonly string[];
}

const getId = ({ addressGroupId }: AddressGroupWithAddresses): string => addressGroupId ?? '';
const getText = (group: AddressGroupWithAddresses): string =>
  `${formatAddressGroupName(group)} (${group.addressIds.length})`;

/** A group picker that shows each group's address count. */
export function AddressGroupsPickList(props: AddressGroupsPickListProps) {
  return (
    <PickList
      {...props}
      getId={getId}
      getText={getText}
      noDataIcon={AddressGroupsIcon}
      noDataStringCode="cvl_no_groups_available"
      status={useSelector(selectAddressGroupsLoadStatus)}
      testId="address-groups-list-item"
    />
  );
}
