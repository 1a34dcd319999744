import { type ReactNode, useContext, useEffect, useState } from 'react';
import { type LayoutRectangle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { useLatest } from '@/ui/base/useLatest';
import { TabStripContext } from './tabs';

export interface TabProps {
  /** Needed for icon-only tabs. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  tabId: string;
  testId?: string;
  text?: string;
}

const createStyles = (theme: Theme) => {
  // Underline the selected tab in themes where its background matches the others.
  const isLineNeeded = theme.tabBackgroundColorSelected === theme.tabBackgroundColor;
  return StyleSheet.create({
    tab: {
      alignItems: 'center',
      backgroundColor: theme.tabBackgroundColor,
      borderTopLeftRadius: px(theme.borderRadius),
      borderTopRightRadius: px(theme.borderRadius),
      flexDirection: 'row',
      gap: px(theme.gridGutter),
      justifyContent: 'center',
      minHeight: 44,
      minWidth: 44,
    },
    tabSelected: {
      backgroundColor: theme.tabBackgroundColorSelected,
      boxShadow: isLineNeeded ? `inset 0 -2px 0 ${theme.tabTextColorSelected}` : undefined,
    },
    // Icons move closer together on a narrow phone, where a vehicle's seven tabs just fit.
    tabWithoutText: { flexGrow: 1, maxWidth: 52 },
    tabWithText: { marginHorizontal: 4, paddingHorizontal: px(theme.gridGutter) },
    text: { ...theme.fonts.mediumTitle, color: theme.tabTextColor },
    textSelected: { color: theme.tabTextColorSelected },
  });
};

interface TabFrameProps extends TabProps {
  children?: (isSelected: boolean) => ReactNode;
  textStyle?: { fontFamily: string };
}

/** The base of text and icon tabs; reads its selected state from the enclosing strip. */
export function Tab({
  accessibilityLabel,
  children,
  style,
  tabId,
  testId,
  text,
  textStyle,
}: TabFrameProps) {
  const styles = useStyles(createStyles);
  const { onChange, reveal, selectedTabId } = useContext(TabStripContext);
  const [layout, setLayout] = useState<LayoutRectangle>();
  const isSelected = tabId === selectedTabId;
  const latestReveal = useLatest(reveal);
  useEffect(() => {
    if (isSelected && layout) latestReveal.current(layout);
  }, [isSelected, latestReveal, layout]);
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="tab"
      accessibilityState={{ selected: isSelected }}
      onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
      onPress={() => onChange(tabId)}
      style={[
        styles.tab,
        isSelected && styles.tabSelected,
        text ? styles.tabWithText : styles.tabWithoutText,
        style,
      ]}
      testId={testId}
    >
      {children?.(isSelected)}
      {text ? (
        <Text numberOfLines={1} style={[styles.text, isSelected && styles.textSelected, textStyle]}>
          {text}
        </Text>
      ) : null}
    </Touchable>
  );
}
