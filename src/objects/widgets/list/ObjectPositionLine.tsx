import { useWindowDimensions } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import type { MaybeObject } from '../../model/enrichedObject';
import { ObjectPositionStatusIcon } from '../ObjectPositionStatusIcon';

interface ObjectPositionLineProps {
  object: MaybeObject;
  searchTerm?: string;
  text: string;
}

/** Enough for most locations. */
const RESERVED_LINES = 2;

/**
 * An object's status, time and location. The location is never truncated, because it is what users
 * look for. A minimum height keeps the list from jumping as moving vehicles' locations change
 * length.
 */
export function ObjectPositionLine({ object, searchTerm, text }: ObjectPositionLineProps) {
  const { fonts, listItemIconFillColor, listItemIconHeight } = useTheme();
  const { fontScale } = useWindowDimensions();
  return (
    <StyledListItemBodyRow
      numberOfLines={0}
      searchTerm={searchTerm}
      style={{ minHeight: RESERVED_LINES * fonts.regularBody.lineHeight * fontScale }}
      styledIcon={
        <ObjectPositionStatusIcon
          colors={{
            drivingDirectionIconFill: listItemIconFillColor,
            parkingInactiveIconFill: listItemIconFillColor,
          }}
          object={object}
          size={listItemIconHeight}
        />
      }
      text={text}
    />
  );
}
