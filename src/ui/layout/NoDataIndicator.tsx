/*
 * Shows an icon above a selectable message, centred in the free space. Both parts are supplied
 * ready-made by the caller, and the small variant changes only spacing and text size.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';
import { getTestId } from '@/ui/base/testId';

interface NoDataIndicatorProps {
  icon?: ReactElement;
  /** A compact variant for cards. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  text?: string;
}

const createStyles = (theme: Theme) => {
  // Only the family comes from the theme's body font; the sizes below are fixed.
  const { fontFamily } = theme.fonts.regularBody;
  return StyleSheet.create({
    block: { alignItems: 'center', flexGrow: 1, gap: 20, justifyContent: 'center', padding: 20 },
    blockSmall: { gap: px(theme.gridGutter), padding: px(theme.gridGutter) },
    text: {
      color: theme.noDataIndicatorFontColor,
      fontFamily,
      fontSize: 18,
      lineHeight: 24,
      maxWidth: '70%',
      textAlign: 'center',
    },
    textSmall: { fontSize: 12, lineHeight: 16 },
  });
};

/** An empty state: an icon and a message. */
export function NoDataIndicator({
  icon,
  isSmall = false,
  style,
  testId = 'no-data-indicator',
  text,
}: NoDataIndicatorProps) {
  const styles = useStyles(createStyles);
  // A message without an icon shows nothing either. The check follows `useStyles`, as hooks must
  // not be skipped.
  if (!icon || !text) return null;
  // Later styles win, so the caller's `style` can override both variants. `EmptyStateWithAction`
  // uses this to stop the block from growing.
  return (
    <View {...getTestId(testId)} style={[styles.block, isSmall && styles.blockSmall, style]}>
      {icon}
      <SelectableText style={[styles.text, isSmall && styles.textSmall]}>{text}</SelectableText>
    </View>
  );
}
