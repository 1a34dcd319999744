import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { getSelectedProps } from '@/platform/selectedButton';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';

interface StyledListItemProps {
  /** For screen readers: what a swipe reveals behind the row. */
  accessibilityAction?: { readonly label: string; readonly onPress: () => void };
  accessibilityHint?: string;
  /** Defaults to the row's text. */
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Top-aligns the body, so that the first lines of side-by-side rows line up. */
  isBodyAtTop?: boolean;
  isLast?: boolean;
  isSelected?: boolean;
  /** Not pressable, e.g. as the value of a form row that is a button itself. */
  isStatic?: boolean;
  onSelectionChange?: (property: string) => void;
  /** The argument passed to `onSelectionChange`, usually the record's ID. */
  onSelectionChangeProperty?: string;
  renderBody?: () => ReactNode;
  /** Renders the leading icon or image. */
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
      // Centres short content beside the figure.
      justifyContent: 'center',
      paddingBottom: 6,
    },
    bodyAtTop: { justifyContent: 'flex-start' },
    // Transparent rather than removed: the list ignores such a small height change, so the next row
    // would cover a border added later.
    bodyLast: { borderBottomColor: 'transparent' },
  });
};

/** A pressable list row with a leading figure and a text body. */
export function StyledListItem({
  accessibilityAction,
  accessibilityHint,
  accessibilityLabel,
  disabled = false,
  isBodyAtTop = false,
  isLast = false,
  isSelected = false,
  isStatic = false,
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
  const content = (
    <>
      {showFigure && <View style={styles.figure}>{renderFigure?.()}</View>}
      <View style={[styles.body, isBodyAtTop && styles.bodyAtTop, isLast && styles.bodyLast]}>
        <View>{renderBody?.()}</View>
      </View>
    </>
  );
  if (isStatic) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <Touchable
      {...getSelectedProps(isSelected)}
      accessibilityActions={
        accessibilityAction && [{ label: accessibilityAction.label, name: 'swipeAction' }]
      }
      accessibilityHint={accessibilityHint ?? translate('cvl_aria_navigate_to_detail_screen')}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      isRow
      onAccessibilityAction={accessibilityAction?.onPress}
      onPress={() => onSelectionChange?.(onSelectionChangeProperty)}
      style={[styles.row, isSelected && styles.rowSelected, disabled && styles.rowDisabled, style]}
      testId={testId}
    >
      {content}
    </Touchable>
  );
}
