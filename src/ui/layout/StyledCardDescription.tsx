/*
 * Renders its children as selectable text in the theme's label font.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';

/**
 * The bottom margin keeps the text apart from whatever follows it on the card.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    text: { ...theme.fonts.label, color: theme.cardHeaderTextColor, marginBottom: 6 },
  });

/** Explanatory text below a card's header. */
export function StyledCardDescription({ children }: { children?: ReactNode }) {
  const styles = useStyles(createStyles);
  return <SelectableText style={styles.text}>{children}</SelectableText>;
}
