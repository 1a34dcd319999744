import { useSelector } from 'react-redux';
import { compareStrings } from '@/core/comparators';
import { TagList } from '@/ui/layout/TagList';
import { formatAddressGroupName } from '../model/addressGroups';
import { _selectAddressGroupsData } from '../state/addressGroups';
import { selectAddressGroupsLoadStatus } from '../state/groupedAddresses';

/** The groups' names in alphabetical order, or a dash if there are none. */
export function AddressGroupTags({ groupIds }: { groupIds: readonly string[] }) {
  const groups = useSelector(_selectAddressGroupsData);
  const names = [...new Set(groupIds)].map((id) => formatAddressGroupName(groups[id]));
  const status = useSelector(selectAddressGroupsLoadStatus);
  return <TagList status={status} tags={names.sort(compareStrings)} />;
}
