import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Highlight, type HighlightProps } from './Highlight';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    text: { ...theme.fonts.regularBody, color: theme.listItemTextColor },
    textFound: theme.fonts.boldRegularBody,
  });

/** Secondary text in a list row. */
export function StyledListItemText({ style, ...props }: HighlightProps) {
  const styles = useStyles(createStyles);
  return <Highlight {...props} highlightStyle={styles.textFound} style={[styles.text, style]} />;
}
