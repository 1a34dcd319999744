import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';

const createStyles = (theme: Theme) =>
  StyleSheet.create({ fieldset: { flexGrow: 1, marginBottom: px(theme.gridGutter) } });

/** Groups related form fields, usually under a `FormLegend`. */
export function FormFieldset({ children }: { children?: ReactNode }) {
  const styles = useStyles(createStyles);
  return <View style={styles.fieldset}>{children}</View>;
}
