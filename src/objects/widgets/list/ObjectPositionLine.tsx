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

/** As many as most places take. */
const RESERVED_LINES = 2;

/**
 * What an object is doing, since when, and where. The place is never cut: it is what is sought. It
 * keeps its room while it gets shorter and longer, or the list would jump with every driving vehicle.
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
