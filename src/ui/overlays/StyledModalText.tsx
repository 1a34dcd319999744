import { StyleSheet, type TextProps } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    text: { color: theme.cardTextColor, marginBottom: 2 * px(theme.gridGutter) },
  });

export function StyledModalText({ style, ...props }: TextProps) {
  const styles = useStyles(createStyles);
  return <SelectableText {...props} style={[styles.text, style]} />;
}
