/*
 * Wraps its children in a card and draws a line between neighbours, so callers can pass
 * conditional entries without handling separators.
 */
import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { StyledCard } from '@/ui/layout/StyledCard';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    card: { overflow: 'hidden', paddingBottom: 0, paddingHorizontal: 0 },
    separator: {
      backgroundColor: theme.borderColor,
      height: px(theme.borderWidth),
      marginLeft: px(theme.gridGutter),
    },
  });

/** A card of `NavigationListItem`s. */
export function Navigation({ children }: { children?: ReactNode }) {
  const styles = useStyles(createStyles);
  // `toArray` drops null, undefined and booleans, flattens arrays and gives each element a key;
  // the filter then removes bare text and numbers. Three remaining items get two separators. A
  // fragment counts as one item.
  const items = Children.toArray(children).filter(isValidElement);
  if (items.length === 0) return null;
  return (
    <StyledCard style={styles.card}>
      {items.map((item, index) => (
        <Fragment key={item.key}>
          {index > 0 && <View style={styles.separator} />}
          {item}
        </Fragment>
      ))}
    </StyledCard>
  );
}
