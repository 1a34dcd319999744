import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemText } from '@/ui/lists/StyledListItemText';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';

export interface PlaceRowProps {
  disabled?: boolean;
  isLast?: boolean;
  isSelected?: boolean;
  isStatic?: boolean;
  /** Receives the id of the address or location. */
  onSelectionChange?: (id: string) => void;
  searchTerm?: string;
  style?: StyleProp<ViewStyle>;
}

interface PlaceListItemProps extends PlaceRowProps {
  icon: ReactElement;
  id: string | undefined;
  testId: string;
  text: string;
  title: string;
}

/** The layout shared by the rows of addresses and locations. */
export function PlaceListItem({ icon, id, searchTerm, text, title, ...props }: PlaceListItemProps) {
  return (
    <StyledListItem
      {...props}
      onSelectionChangeProperty={id}
      renderBody={() => (
        <>
          {title !== '' && (
            <StyledListItemTitle searchTerm={searchTerm}>{title}</StyledListItemTitle>
          )}
          {text !== '' && <StyledListItemText searchTerm={searchTerm}>{text}</StyledListItemText>}
        </>
      )}
      renderFigure={() => icon}
    />
  );
}
