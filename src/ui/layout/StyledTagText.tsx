import { StyleSheet, type TextProps } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';

const createStyles = (theme: Theme) =>
  StyleSheet.create({ text: { ...theme.fonts.regularBody, color: theme.tagTextColor } });

export function StyledTagText({ style, ...props }: TextProps) {
  const styles = useStyles(createStyles);
  return <SelectableText {...props} style={[styles.text, style]} />;
}
