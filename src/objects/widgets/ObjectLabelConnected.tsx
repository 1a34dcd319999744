import { useSelector } from 'react-redux';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import { createSelectObjectLabel } from '../state/objectLabel';

interface ObjectLabelProps {
  objectId: string;
  searchTerm?: string;
}

/** An object's number and name as the title of a list row. */
export const ObjectLabelConnected = ({ objectId, searchTerm }: ObjectLabelProps) => (
  <StyledListItemTitle numberOfLines={1} searchTerm={searchTerm}>
    {useSelector(createSelectObjectLabel(objectId))}
  </StyledListItemTitle>
);
