import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    body: { backgroundColor: theme.smartFilterBackgroundColor, flex: 1 },
    content: {
      alignSelf: 'center',
      maxWidth: READABLE_WIDTH,
      paddingBottom: px(theme.gridGutter),
      paddingTop: 2 * px(theme.gridGutter),
      width: '100%',
    },
  });

interface SmartFilterScrollViewProps {
  children?: ReactNode;
  testId?: string;
}

export function SmartFilterScrollView({ children, testId }: SmartFilterScrollViewProps) {
  const styles = useStyles(createStyles);
  return (
    <ScrollView
      {...getTestId(testId)}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.body}
    >
      {children}
    </ScrollView>
  );
}
