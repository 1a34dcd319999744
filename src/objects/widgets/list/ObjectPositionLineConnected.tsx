import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasCurrentPositionControlFlag } from '@/account/state/rights';
import { selectSettingsHideSpeed } from '@/account/state/settings';
import type { State } from '@/core/types';
import { useTheme } from '@/theme/ThemeContext';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { formatObjectPositionStatus } from '../../model/formatObject';
import { createSelectObjectByObjectId } from '../../state/enrichedObjects';
import { ObjectPositionStatusIconConnected } from '../ObjectPositionStatusIcon';

export const selectPositionText = (state: State, objectId: string | undefined): string =>
  formatObjectPositionStatus(createSelectObjectByObjectId(objectId)(state), {
    hasCurrentPosition: selectHasCurrentPositionControlFlag(state),
    hideSpeed: selectSettingsHideSpeed(state),
  });

interface ObjectPositionLineProps {
  objectId: string;
  searchTerm?: string;
}

/** As many as most places take. */
const USUAL_LINES = 2;

/**
 * What an object is doing, since when, and where. The place is never cut: it is what is sought. It
 * keeps its room while it gets shorter and longer, or the list would jump with every driving vehicle.
 */
export function ObjectPositionLineConnected({ objectId, searchTerm }: ObjectPositionLineProps) {
  const { fonts, listItemIconFillColor, listItemIconHeight } = useTheme();
  const { fontScale } = useWindowDimensions();
  const text = useSelector((state: State) => selectPositionText(state, objectId));
  return (
    <StyledListItemBodyRow
      numberOfLines={0}
      searchTerm={searchTerm}
      style={{ minHeight: USUAL_LINES * fonts.regularBody.lineHeight * fontScale }}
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
