import { StyleSheet, type TextProps } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    headline: {
      ...theme.fonts.mediumTitle,
      color: theme.cardHeaderTextColor,
      marginBottom: px(theme.gridGutter),
    },
  });

export function StyledModalHeadline({ style, ...props }: TextProps) {
  const styles = useStyles(createStyles);
  return <Text accessibilityRole="header" {...props} style={[styles.headline, style]} />;
}
