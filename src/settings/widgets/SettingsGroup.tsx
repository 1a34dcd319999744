/*
 * Puts a titled heading above a set of settings cards. The title has the `header` accessibility
 * role, so screen readers can announce it as a heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { getTestId } from '@/ui/base/testId';

interface SettingsGroupProps {
  children: ReactNode;
  /**
   * Applied to the outer view, so a test can find the whole group and not just its title.
   */
  testId?: string;
  title: string;
}

/**
 * Margins scale with the theme's gutter: a gutter of 8 gives 16 at the sides and 12 above.
 */
const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    title: {
      ...theme.fonts.mediumTitle,
      color: theme.settingsGroupHeadlineFontColor,
      marginHorizontal: 2 * gutter,
      marginTop: 1.5 * gutter,
    },
  });
};

export function SettingsGroup({ children, testId, title }: SettingsGroupProps) {
  const styles = useStyles(createStyles);
  return (
    <View {...getTestId(testId)}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}
