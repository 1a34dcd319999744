import { useSelector } from 'react-redux';
import { compareStrings } from '@/core/comparators';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledTag } from '@/ui/layout/StyledTag';
import { StyledTagContainer } from '@/ui/layout/StyledTagContainer';
import { StyledTagText } from '@/ui/layout/StyledTagText';
import { formatAddressGroupName } from '../model/addressGroups';
import { _selectAddressGroupsData } from '../state/addressGroups';

/** The groups' names in alphabetical order, or a dash if there are none. */
export function AddressGroupTags({ groupIds }: { groupIds: readonly string[] }) {
  const groups = useSelector(_selectAddressGroupsData);
  if (groupIds.length === 0) return <StyledCardRowText />;
  const tags = [...new Set(groupIds)]
    .map((id) => ({ id, name: formatAddressGroupName(groups[id]) }))
    .sort((a, b) => compareStrings(a.name, b.name));
  return (
    <StyledTagContainer>
      {tags.map(({ id, name }) => (
        <StyledTag key={id}>
          <StyledTagText>{name}</StyledTagText>
        </StyledTag>
      ))}
    </StyledTagContainer>
  );
}
