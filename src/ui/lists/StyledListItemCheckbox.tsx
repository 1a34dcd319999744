import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { StyledCheckbox } from '@/ui/controls/StyledCheckbox';
import { Highlight } from './Highlight';

interface StyledListItemCheckboxProps {
  isLast?: boolean;
  isSelected?: boolean;
  /** Puts the checkbox before the text. */
  isTextRight?: boolean;
  numberOfLines?: number;
  onPress?: () => void;
  searchTerm?: string;
  testId?: string;
  text?: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    touchable: { backgroundColor: theme.listItemBackgroundColor, paddingHorizontal: gutter },
    row: {
      alignItems: 'center',
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
      flexDirection: 'row',
      gap: gutter,
      minHeight: 44,
      paddingVertical: gutter,
    },
    // Transparent rather than removed; see `StyledListItem`.
    rowLast: { borderBottomColor: 'transparent' },
    rowTextRight: { flexDirection: 'row-reverse' },
    text: { ...theme.fonts.bigBody, flex: 1 },
    textFound: theme.fonts.boldBigBody,
  });
};

export function StyledListItemCheckbox({
  isLast = false,
  isSelected = false,
  isTextRight = false,
  numberOfLines = 1,
  onPress,
  searchTerm,
  testId = 'styled-list-item-checkbox',
  text,
}: StyledListItemCheckboxProps) {
  const styles = useStyles(createStyles);
  return (
    <Touchable
      accessibilityLabel={text}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      isRow
      onPress={() => onPress?.()}
      style={styles.touchable}
      testId={testId}
    >
      <View style={[styles.row, isLast && styles.rowLast, isTextRight && styles.rowTextRight]}>
        <Highlight
          highlightStyle={styles.textFound}
          numberOfLines={numberOfLines}
          searchTerm={searchTerm}
          style={styles.text}
        >
          {text}
        </Highlight>
        <StyledCheckbox checked={isSelected} />
      </View>
    </Touchable>
  );
}
