import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Highlight, type HighlightProps } from './Highlight';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    title: {
      ...theme.fonts.extraSmallTitleBold,
      color: theme.listItemTitleColor,
      flexShrink: 1,
      marginBottom: 2,
    },
  });

/** The first line of a list row. */
export function StyledListItemTitle({ style, ...props }: HighlightProps) {
  const styles = useStyles(createStyles);
  return <Highlight {...props} style={[styles.title, style]} />;
}
