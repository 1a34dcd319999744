import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import type { TabIconProps } from './getTabIcon';
import { Tab, type TabProps } from './Tab';

interface StyledIconTabProps extends TabProps {
  /** Overlaid on the icon's corner. */
  badge?: ReactNode;
  /** Created with `getTabIcon`. */
  icon?: ReactElement<TabIconProps>;
}

export function StyledIconTab({
  badge,
  icon,
  testId = 'styled-icon-tab',
  ...props
}: StyledIconTabProps) {
  const { fonts } = useTheme();
  if (!icon) return null;
  return (
    <Tab {...props} testId={testId} textStyle={fonts.mediumTitleRegular}>
      {(isSelected) => (
        <View style={styles.icon}>
          {cloneElement(icon, { isSelected })}
          <View style={styles.badge}>{badge}</View>
        </View>
      )}
    </Tab>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center', height: 44, justifyContent: 'center', minWidth: 44 },
  // Anchored on the left, so that a longer count grows away from the icon.
  badge: { left: 23, position: 'absolute', top: 3 },
});
