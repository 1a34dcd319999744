import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTestId } from '@/ui/base/testId';

interface StyledTabContainerProps {
  children: ReactNode;
  testId?: string;
}

/** Wraps a tab strip and the selected tab's content. */
export const StyledTabContainer = ({ children, testId }: StyledTabContainerProps) => (
  <View {...getTestId(testId)} style={styles.container}>
    {children}
  </View>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
