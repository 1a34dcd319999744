/*
 * Draws a bordered box around a short text, with colours, radius and border width taken from the
 * theme.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

interface StyledBadgeProps {
  /**
   * Shown as given: 0 appears as "0", and large numbers are not shortened.
   */
  number: number | string;
  style?: StyleProp<ViewStyle>;
}

/**
 * No width is set and the paddings are fixed, so the size follows the text.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    badge: {
      backgroundColor: theme.badgeBackgroundColor,
      borderColor: theme.badgeBorderColor,
      borderRadius: px(theme.borderRadius),
      borderWidth: px(theme.borderWidth),
      paddingHorizontal: 6,
      paddingVertical: 1,
    },
    text: { ...theme.fonts.label, color: theme.badgeFontColor },
  });

/** Shows a count or a similarly short string. */
export function StyledBadge({ number, style }: StyledBadgeProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.badge, style]}>
      <Text style={styles.text}>{number}</Text>
    </View>
  );
}
