import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { TabStripContext } from './tabs';

interface StyledTabsProps {
  /** `StyledTextTab`s or `StyledIconTab`s. */
  children: ReactNode;
  onChange?: (tabId: string) => void;
  selectedTabId?: string;
  style?: StyleProp<ViewStyle>;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    strip: {
      alignItems: 'flex-end',
      backgroundColor: theme.tabBackgroundColor,
      flexDirection: 'row',
      minHeight: 50,
      paddingTop: px(theme.gridGutter) / 2,
    },
  });

export function StyledTabs({ children, onChange, selectedTabId, style }: StyledTabsProps) {
  const styles = useStyles(createStyles);
  // The press shows before the new page takes its time.
  const change = (tabId: string) => requestAnimationFrame(() => onChange?.(tabId));
  return (
    <View accessibilityRole="tablist" style={[styles.strip, style]}>
      <TabStripContext value={{ onChange: change, selectedTabId }}>{children}</TabStripContext>
    </View>
  );
}
