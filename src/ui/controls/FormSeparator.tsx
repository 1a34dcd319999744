import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    separator: {
      borderTopColor: theme.borderColor,
      borderTopWidth: px(theme.borderWidth),
      marginBottom: px(theme.gridGutter),
    },
  });

export function FormSeparator() {
  const styles = useStyles(createStyles);
  return <View style={styles.separator} />;
}
