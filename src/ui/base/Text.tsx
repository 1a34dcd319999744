import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';

const createStyles = (theme: Theme) =>
  StyleSheet.create({ text: { ...theme.fonts.regularBody, color: theme.defaultTextColor } });

/** Text in the body style. Not selectable by default, even in the browser. */
export function Text({ selectable = false, style, ...props }: TextProps) {
  const styles = useStyles(createStyles);
  return <NativeText {...props} selectable={selectable} style={[styles.text, style]} />;
}
