import { type ReactNode, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { TabStripContext } from './tabs';

interface StyledTabsProps<TabId> {
  /** `StyledTextTab`s or `StyledIconTab`s. */
  children: ReactNode;
  onChange?: (tabId: TabId) => void;
  selectedTabId?: TabId;
  style?: StyleProp<ViewStyle>;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    strip: { backgroundColor: theme.tabBackgroundColor, flexGrow: 0, flexShrink: 0 },
    tabs: {
      alignItems: 'flex-end',
      flexGrow: 1,
      minHeight: 50,
      paddingHorizontal: 4,
      paddingTop: px(theme.gridGutter) / 2,
    },
  });

/** A horizontally scrolling tab strip that keeps the selected tab in view. */
export function StyledTabs<TabId extends string>({
  children,
  onChange,
  selectedTabId,
  style,
}: StyledTabsProps<TabId>) {
  const styles = useStyles(createStyles);
  const strip = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  return (
    <ScrollView
      accessibilityRole="tablist"
      bounces={false}
      contentContainerStyle={styles.tabs}
      horizontal
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      ref={strip}
      // A tap on the status bar scrolls to the top only if one scroll view on the screen wants it.
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
    >
      <TabStripContext
        value={{
          // Deferred by a frame, so that the press feedback shows before the new page renders.
          onChange: (tabId) => requestAnimationFrame(() => onChange?.(tabId as TabId)),
          reveal: (tab) =>
            strip.current?.scrollTo({ x: Math.max(0, tab.x + (tab.width - width.current) / 2) }),
          selectedTabId,
        }}
      >
        {children}
      </TabStripContext>
    </ScrollView>
  );
}
