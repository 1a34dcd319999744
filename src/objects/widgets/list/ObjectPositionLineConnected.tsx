import { useSelector } from 'react-redux';
import { selectHasCurrentPositionControlFlag } from '@/account/state/rights';
import { selectSettingsHideSpeed } from '@/account/state/settings';
import type { State } from '@/core/types';
import { useTheme } from '@/theme/ThemeContext';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { formatObjectPositionStatus } from '../../model/formatObject';
import { createSelectObjectByObjectId } from '../../state/enrichedObjects';
import { ObjectPositionStatusIconConnected } from '../ObjectPositionStatusIcon';

interface ObjectPositionLineProps {
  objectId: string;
  searchTerm?: string;
}

/** What an object is doing, since when, and where. The place is never cut: it is what is sought. */
export function ObjectPositionLineConnected({ objectId, searchTerm }: ObjectPositionLineProps) {
  const { listItemIconFillColor, listItemIconHeight } = useTheme();
  const text = useSelector((state: State) =>
    formatObjectPositionStatus(createSelectObjectByObjectId(objectId)(state), {
      hasCurrentPosition: selectHasCurrentPositionControlFlag(state),
      hideSpeed: selectSettingsHideSpeed(state),
    }),
  );
  return (
    <StyledListItemBodyRow
      numberOfLines={0}
      searchTerm={searchTerm}
      styledIcon={
        <ObjectPositionStatusIconConnected
          colors={{
            drivingDirectionIconFill: listItemIconFillColor,
            parkingInactiveIconFill: listItemIconFillColor,
          }}
          objectId={objectId}
          size={listItemIconHeight}
        />
      }
      text={text}
    />
  );
}
