import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    group: { backgroundColor: theme.formGroupBackgroundColor, paddingBottom: 15 },
  });

/** Wraps one field's label, input and hint. */
export function FormGroup({ children }: { children?: ReactNode }) {
  const styles = useStyles(createStyles);
  return <View style={styles.group}>{children}</View>;
}
