import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    tag: {
      alignItems: 'center',
      alignSelf: 'flex-start',
      backgroundColor: theme.tagBackgroundColor,
      borderRadius: px(theme.tagBorderRadius),
      justifyContent: 'center',
      maxWidth: '100%',
      overflow: 'hidden',
      paddingHorizontal: 8,
      paddingVertical: 3,
    },
  });

export function StyledTag({ style, ...props }: ViewProps) {
  const styles = useStyles(createStyles);
  return <View {...props} style={[styles.tag, style]} />;
}
