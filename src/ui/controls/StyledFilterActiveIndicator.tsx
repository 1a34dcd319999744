import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    dot: {
      backgroundColor: theme.filterActiveIndicatorBackground,
      borderColor: theme.filterActiveIndicatorBorderColor,
      borderRadius: px(theme.filterActiveIndicatorBorderRadius),
      borderWidth: px(theme.filterActiveIndicatorBorderWidth),
      height: px(theme.filterActiveIndicatorHeight),
      position: 'absolute',
      right: -5,
      top: -5,
      width: px(theme.filterActiveIndicatorWidth),
    },
  });

/** A corner dot that indicates an active filter. */
export function StyledFilterActiveIndicator({ style, ...props }: ViewProps) {
  const styles = useStyles(createStyles);
  return <View {...props} style={[styles.dot, style]} />;
}
