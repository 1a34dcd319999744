import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { asChosen } from '@/platform/chosenButton';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';

interface StyledListItemProps {
  accessibilityHint?: string;
  /** Without one the texts of the row are read out. */
  accessibilityLabel?: string;
  disabled?: boolean;
  /** For rows side by side: the first lines stand level, however many follow. */
  isBodyAtTop?: boolean;
  isLast?: boolean;
  isSelected?: boolean;
  onSelectionChange?: (property: string) => void;
  /** What `onSelectionChange` gets: as a rule the id of the record that the row shows. */
  onSelectionChangeProperty?: string;
  renderBody?: () => ReactNode;
  /** The picture at the start of the row. */
  renderFigure?: () => ReactNode;
  showFigure?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    row: {
      backgroundColor: theme.listItemBackgroundColor,
      flexDirection: 'row',
      gap: gutter,
      minHeight: 44,
      paddingHorizontal: gutter,
      paddingTop: gutter,
    },
    rowSelected: { backgroundColor: theme.listItemBackgroundColorIsSelected },
    rowDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
    figure: { marginBottom: 6 },
    body: {
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
      flex: 1,
      // Few words stand beside the middle of the picture.
      justifyContent: 'center',
      paddingBottom: 6,
    },
    bodyAtTop: { justifyContent: 'flex-start' },
    // The line keeps its room: a list overlooks that a row has grown by so little, and would cover it.
    bodyLast: { borderBottomColor: 'transparent' },
  });
};

/** A row of a list that opens what it shows: a picture, and beside it lines of text. */
export function StyledListItem({
  accessibilityHint,
  accessibilityLabel,
  disabled = false,
  isBodyAtTop = false,
  isLast = false,
  isSelected = false,
  onSelectionChange,
  onSelectionChangeProperty = '',
  renderBody,
  renderFigure,
  showFigure = true,
  style,
  testId = 'styled-list-item',
}: StyledListItemProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  return (
    <Touchable
      {...asChosen(isSelected)}
      accessibilityHint={accessibilityHint ?? translate('cvl_aria_navigate_to_detail_screen')}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      isRow
      onPress={() => onSelectionChange?.(onSelectionChangeProperty)}
      style={[styles.row, isSelected && styles.rowSelected, disabled && styles.rowDisabled, style]}
      testId={testId}
    >
      {showFigure && <View style={styles.figure}>{renderFigure?.()}</View>}
      <View style={[styles.body, isBodyAtTop && styles.bodyAtTop, isLast && styles.bodyLast]}>
        <View>{renderBody?.()}</View>
      </View>
    </Touchable>
  );
}
