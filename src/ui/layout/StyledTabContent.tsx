import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';

interface StyledTabContentProps {
  children?: ReactNode;
  isScrollView?: boolean;
  scrollViewProps?: ComponentProps<typeof ScrollView>;
  testId?: string;
}

/** Wider cards are hard to read, so tablets centre content at this width. */
export const READABLE_WIDTH = 720;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: theme.tabContentBackgroundColor, flex: 1 },
    content: {
      alignSelf: 'center',
      flexGrow: 1,
      maxWidth: READABLE_WIDTH,
      paddingBottom: px(theme.gridGutter),
      paddingTop: 4,
      width: '100%',
    },
  });

export function StyledTabContent({
  children,
  isScrollView = false,
  scrollViewProps,
  testId,
}: StyledTabContentProps) {
  const styles = useStyles(createStyles);
  return isScrollView ? (
    <ScrollView
      {...scrollViewProps}
      {...getTestId(testId)}
      alwaysBounceVertical={false}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
    >
      {children}
    </ScrollView>
  ) : (
    <View {...getTestId(testId)} style={styles.page}>
      {children}
    </View>
  );
}
