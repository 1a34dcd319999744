import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';

interface StyledCircleIconProps {
  children?: ReactNode;
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The round frame around an icon in lists and headers. */
export function StyledCircleIcon({ children, isSelected = false, style }: StyledCircleIconProps) {
  const styles = useStyles(createStyles);
  return <View style={[styles.circle, isSelected && styles.selected, style]}>{children}</View>;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    circle: {
      width: px(theme.circleIconWidth),
      height: px(theme.circleIconHeight),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: theme.circleIconBackgroundColor,
      borderColor: theme.circleIconBorderColor,
      borderWidth: px(theme.circleIconBorderWidth),
      borderRadius: px(theme.circleIconBorderRadius),
    },
    selected: { backgroundColor: theme.circleIconBackgroundColorSelected },
  });
